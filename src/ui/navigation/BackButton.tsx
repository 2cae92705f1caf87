import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { st } from '@/app/texts/st';
import { accessibilityDescription } from '@/device/accessibilityDescription';
import { FontAwesomeIconWrapper } from '@/ui/icons/FontAwesomeIconWrapper';
import { colors } from '@/ui/theme/colors';
import { NavigatorKind } from './NavigatorKind';
import { useLeave } from './useLeave';
import { useNavigateToScreen } from './useNavigateToScreen';

interface Props {
  /** Takes the place of going back. */
  onPress?: () => void;
  /** Without a shadow. */
  flat?: boolean;
  square?: boolean;
  size?: number;
  containerStyles?: StyleProp<ViewStyle>;
  buttonStyle?: StyleProp<ViewStyle>;
  accessibilityHint?: string;
  navigator?: NavigatorKind;
}

export const BackButton = ({
  onPress,
  flat = false,
  square = false,
  size = 16,
  containerStyles,
  buttonStyle,
  accessibilityHint = st.common.accessibilityBackButtonHint(),
  navigator = NavigatorKind.Stack,
}: Props) => {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const navigateToScreen = useNavigateToScreen();
  const leave = useLeave();
  const goesBackInStack = !onPress && navigator === NavigatorKind.Stack;

  const goBack = () => (navigator === NavigatorKind.Stack ? leave() : navigateToScreen(-1));

  return (
    <View style={[styles.container, containerStyles]}>
      <TouchableOpacity
        accessibilityRole="button"
        aria-label={st.common.accessibilityBackButton()}
        {...accessibilityDescription({
          hint: (goesBackInStack && getLocationHint(navigation)) || accessibilityHint,
        })}
        hitSlop={2}
        onPress={onPress ?? goBack}
        style={[styles.button, !square && styles.round, !flat && styles.shadow, buttonStyle]}
      >
        <FontAwesomeIconWrapper icon="chevron-left" size={size} color={colors.textDark} />
      </TouchableOpacity>
    </View>
  );
};

/** Names the screen below the current one, when it has a name for riders. */
function getLocationHint(navigation: NavigationProp<ParamListBase>): string | undefined {
  const state = navigation.getState();
  const below = state?.routes[state.index - 1];
  if (!below || !isNamed(below.name)) return undefined;

  const screenName = st.enums.screenNames[below.name]();
  return screenName && st.common.accessibilityBackButtonHintLocation({ screenName });
}

const isNamed = (route: string): route is keyof typeof st.enums.screenNames =>
  Object.hasOwn(st.enums.screenNames, route);

const styles = StyleSheet.create({
  container: { width: 70, marginTop: 44, marginLeft: 8, marginBottom: 15, zIndex: 2 },
  button: {
    minHeight: 44,
    padding: 12,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.white,
  },
  round: { width: 44, height: 44, borderRadius: 22 },
  shadow: {
    elevation: 2,
    shadowColor: colors.darkShadowColor,
    shadowOffset: { width: 0, height: 2 },
    shadowRadius: 3,
    shadowOpacity: 1,
  },
});

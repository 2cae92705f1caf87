import { type RouteProp, type ParamListBase, useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/ui/theme/colors';
import { NavigationScreenHeaderButton } from './NavigationScreenHeaderButton';
import { NavigationScreenTitle } from './NavigationScreenTitle';
import type { NavigatorKind } from './NavigatorKind';

export type ScreenRoute = RouteProp<ParamListBase>;

interface Props {
  title?: string;
  /** Whether a button leaves the screen. */
  isDismissable?: boolean | ((route: ScreenRoute) => boolean);
  onBack?: () => void;
  navigator?: NavigatorKind;
  showCloseButton?: boolean;
  hideBorder?: boolean;
}

export const NavigationSubscreenHeader = ({
  title,
  isDismissable = true,
  onBack,
  navigator,
  showCloseButton,
  hideBorder = false,
}: Props) => {
  const route = useRoute<ScreenRoute>();
  const hasButton = typeof isDismissable === 'function' ? isDismissable(route) : isDismissable;

  return (
    <View style={[styles.row, !hideBorder && styles.border]}>
      {hasButton && (
        <View style={styles.button}>
          <NavigationScreenHeaderButton
            showCloseButton={showCloseButton}
            onBack={onBack}
            navigator={navigator}
          />
        </View>
      )}
      {/* Some languages need the second line. */}
      <NavigationScreenTitle title={title} numberOfLines={2} />
    </View>
  );
};

const styles = StyleSheet.create({
  row: {
    // Keeps the button's place above the title to itself: a phone would put it above a later sheet, too.
    zIndex: 0,
    minHeight: 55,
    justifyContent: 'center',
    paddingVertical: 10,
    backgroundColor: colors.white,
  },
  border: { borderBottomWidth: 1, borderBottomColor: colors.darkShadowColor },
  button: {
    position: 'absolute',
    left: 0,
    top: 0,
    bottom: 0,
    zIndex: 1,
    justifyContent: 'center',
  },
});

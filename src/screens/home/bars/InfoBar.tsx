import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { TouchableButtonWrapper } from '@/ui/buttons/TouchableButtonWrapper';
import { FontAwesomeIconWrapper } from '@/ui/icons/FontAwesomeIconWrapper';
import type { GlyphName } from '@/ui/icons/GlyphName';
import { floatingShadow } from '@/ui/map-controls/floatingShadow';
import { Text } from '@/ui/text/Text';
import { lightColors } from '@/ui/theme/lightColors';

interface Props {
  color: string;
  icon?: GlyphName;
  text: string;
  fontBold?: boolean;
  onPress: () => void;
  loading?: boolean;
  disabled?: boolean;
  barStyle?: StyleProp<ViewStyle>;
  /** A screen reader says the text whenever it changes. */
  isLive?: boolean;
  testID?: string;
}

/** A bar with one line of text above the home card. A press opens the details. */
export const InfoBar = ({
  color,
  icon,
  text,
  fontBold,
  onPress,
  loading = false,
  disabled = false,
  barStyle,
  isLive,
  testID,
}: Props) => {
  // White on the pale grey of a bar that can't be pressed would be lost in the sun.
  const contentColor = disabled ? lightColors.textPrimary : lightColors.textInverted;

  return (
    <TouchableButtonWrapper
      label={text}
      disabled={disabled}
      busy={loading}
      isLive={isLive}
      onPress={onPress}
      testID={testID}
      style={[
        styles.bar,
        { backgroundColor: disabled ? lightColors.backgroundDisabled : color },
        barStyle,
      ]}
    >
      <View style={styles.content}>
        {icon && <FontAwesomeIconWrapper icon={icon} size={20} color={contentColor} />}
        <Text fontBold={fontBold} flexShrink1 style={{ color: contentColor }}>
          {text}
        </Text>
      </View>
      {loading ? (
        <ActivityIndicator color={contentColor} />
      ) : (
        <FontAwesomeIconWrapper icon="arrow-right" size={20} color={contentColor} />
      )}
    </TouchableButtonWrapper>
  );
};

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 48,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderRadius: 8,
    ...floatingShadow,
  },
  content: { flexDirection: 'row', alignItems: 'center', gap: 12, width: '85%' },
});

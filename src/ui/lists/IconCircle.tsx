import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { textScale } from '@/device/textScale';
import { FontAwesomeIconWrapper } from '@/ui/icons/FontAwesomeIconWrapper';
import type { GlyphName } from '@/ui/icons/GlyphName';
import { colors } from '@/ui/theme/colors';

interface Props {
  icon: GlyphName;
  backgroundColor: string;
  color?: string;
  /** The diameter. Without it the circle is 36 across at any text size. */
  size?: number;
  innerIconSize?: number;
  /** Lets circle and glyph grow with the rider's text size. */
  scaleWithFont?: boolean;
  style?: StyleProp<ViewStyle>;
}

export const IconCircle = ({
  icon,
  backgroundColor,
  color = colors.white,
  size,
  innerIconSize,
  scaleWithFont = false,
  style,
}: Props) => {
  const fontScale = textScale.useTextScale();
  const diameter = size ? size * (scaleWithFont ? fontScale : 1) : 36;

  return (
    <View
      testID={`iconCircle-${icon}`}
      style={[
        styles.circle,
        { width: diameter, height: diameter, borderRadius: diameter / 2, backgroundColor },
        style,
      ]}
    >
      <FontAwesomeIconWrapper
        icon={icon}
        size={innerIconSize ?? (size ? size / 2 : 18)}
        color={color}
        scaleWithFont={scaleWithFont}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  circle: { flexShrink: 0, alignItems: 'center', justifyContent: 'center' },
});

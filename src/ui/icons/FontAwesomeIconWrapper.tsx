import type { IconName, IconPrefix } from '@fortawesome/fontawesome-svg-core';
import { FontAwesomeIcon } from '@fortawesome/react-native-fontawesome';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { textScale } from '@/device/textScale';
import type { GlyphName } from './GlyphName';

export interface IconProps {
  /** Drawn solid, unless a style goes with the name. */
  icon: GlyphName | [IconPrefix, GlyphName];
  size?: number;
  color?: string;
  style?: StyleProp<ViewStyle>;
  iconStyle?: ViewStyle;
  testID?: string;
  /** Lets the glyph grow with the rider's text size. */
  scaleWithFont?: boolean;
}

/** A glyph that screen readers pass over: what it means stands in the label of its control. */
export const FontAwesomeIconWrapper = ({
  icon,
  size = 16,
  color,
  style,
  iconStyle,
  testID,
  scaleWithFont = false,
}: IconProps) => {
  const fontScale = textScale.useTextScale();
  const [prefix, name] = typeof icon === 'string' ? (['fas', icon] as const) : icon;

  return (
    <View aria-hidden style={style} testID={testID}>
      <FontAwesomeIcon
        // Our own drawings have names that the icon set's type doesn't list.
        icon={[prefix, name as IconName]}
        size={scaleWithFont ? size * fontScale : size}
        color={color}
        style={iconStyle}
      />
    </View>
  );
};

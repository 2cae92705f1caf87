import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Path, Svg } from 'react-native-svg';
import { textScale } from '@/device/textScale';
import type { GlyphName } from './GlyphName';
import { glyphs } from './glyphs';

export interface IconProps {
  /** Drawn solid; the style may go with the name. */
  icon: GlyphName | ['fas', GlyphName];
  size?: number;
  color?: string;
  style?: StyleProp<ViewStyle>;
  iconStyle?: ViewStyle;
  testID?: string;
  /** Lets the glyph grow with the rider's text size. */
  scaleWithFont?: boolean;
}

/** Some outlines reach a little over the top or bottom of their box. */
const OVERHANG = 32;

/** A glyph that screen readers pass over: what it means stands in the label of its control. */
export const FontAwesomeIconWrapper = ({
  icon,
  size = 16,
  color = '#000',
  style,
  iconStyle,
  testID,
  scaleWithFont = false,
}: IconProps) => {
  const fontScale = textScale.useTextScale();
  const glyph = glyphs.get(typeof icon === 'string' ? icon : icon[1]);
  const drawnSize = scaleWithFont ? size * fontScale : size;

  return (
    <View aria-hidden style={style} testID={testID}>
      {glyph && (
        <Svg
          width={drawnSize}
          height={drawnSize}
          viewBox={`0 ${-OVERHANG} ${glyph.width} ${glyph.height + 2 * OVERHANG}`}
          style={iconStyle}
        >
          <Path d={glyph.outline} fill={color} />
        </Svg>
      )}
    </View>
  );
};

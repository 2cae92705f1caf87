import type { IconName } from '@fortawesome/fontawesome-svg-core';
import { FontAwesomeIcon } from '@fortawesome/react-native-fontawesome';
import type { ViewStyle } from 'react-native';
import { lightColors } from '@/ui/theme/lightColors';
import type { GlyphName } from './GlyphName';

interface Props {
  name: GlyphName;
  size?: number;
  color?: string;
  style?: ViewStyle;
}

/** A glyph. Screen readers pass over it: what it means stands in the label of its control. */
export const Icon = ({ name, size = 16, color = lightColors.textPrimary, style }: Props) => (
  // Our own drawings have names that the icon set's type doesn't list.
  <FontAwesomeIcon icon={name as IconName} size={size} color={color} style={style} />
);

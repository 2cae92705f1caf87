import { useWindowDimensions } from 'react-native';
import type { TextScale } from './textScale.types';

export const textScale: TextScale = {
  useTextScale: () => useWindowDimensions().fontScale,
  scaleText: (style) => style,
};

import { StyleSheet } from 'react-native';
import type { TextScale } from './textScale.types';

/** The page's address sets it, as in `/?fontScale=2`. */
const scale = Number(new URLSearchParams(window.location.search).get('fontScale')) || 1;

export const textScale: TextScale = {
  useTextScale: () => scale,
  scaleText: (style, limit) => {
    const factor = Math.min(scale, limit);
    if (factor === 1) return style;

    const { fontSize, lineHeight } = StyleSheet.flatten(style) ?? {};
    return [
      style,
      fontSize != null && { fontSize: fontSize * factor },
      lineHeight != null && { lineHeight: lineHeight * factor },
    ];
  },
};

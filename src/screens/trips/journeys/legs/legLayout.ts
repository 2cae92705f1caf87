import { StyleSheet } from 'react-native';
import { textScale } from '@/device/textScale';

/** The size of each leg's mode circle and service photo, and of the pins at both ends. */
export const ICON_CIRCLE_SIZE = 32;
/** The size of the circle at a stop. */
export const OUTER_CIRCLE_DIAMETER = 16;

/** The column that holds one leg. */
export const baseLegStyles = StyleSheet.create({
  leg: { width: '100%' },
  row: { flexDirection: 'row' },
  /** Left of every row: here the line of the journey runs down. */
  rail: { width: ICON_CIRCLE_SIZE, alignItems: 'center' },
  texts: { flex: 1, marginLeft: 12 },
  circle: {
    width: ICON_CIRCLE_SIZE,
    height: ICON_CIRCLE_SIZE,
    borderRadius: ICON_CIRCLE_SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
});

/** Of a place with a time beside it, which moves below where the texts are too large for both. */
export const usePlaceStyle = () => ({
  flexGrow: 1,
  flexShrink: 1,
  flexBasis: 150 * textScale.useTextScale(),
});

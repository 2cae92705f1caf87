import { Dimensions } from 'react-native';

/** The ride options' controls and, above them, the collapsed sheet. */
export const COLLAPSED_BOTTOM_SHEET_AND_RIDE_CONTROLS =
  230 + 0.31 * Dimensions.get('window').height;

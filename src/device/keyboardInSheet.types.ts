import type { FocusEvent, ViewStyle } from 'react-native';

/** How riders without a touch screen get through a sheet: by a keyboard or a switch. */
export interface KeyboardInSheet {
  /** The style of the view that the sheet moves in. */
  frameStyle?: ViewStyle;
  sheetStyle?: ViewStyle;
  /** Whether a key brought the focus here, and not a touch. */
  isByKey(event: FocusEvent): boolean;
}

import type { KeyboardInSheet } from './keyboardInSheet.types';

/** A phone gives the focus to no button that is touched. */
export const keyboardInSheet: KeyboardInSheet = { isByKey: () => true };

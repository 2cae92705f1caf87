import type { ViewStyle } from 'react-native';
import type { KeyboardInSheet } from './keyboardInSheet.types';

export const keyboardInSheet: KeyboardInSheet = {
  // To show a button that lies below the window, a browser would scroll even what only cuts the sheet off
  // there, and leave the sheet too high for good.
  frameStyle: { overflowX: 'clip', overflowY: 'clip' } as ViewStyle,
  // The header stands above the content and comes after it in the page. A phone goes by what is seen.
  sheetStyle: { readingFlow: 'flex-visual' } as ViewStyle,
  isByKey: ({ target }) => (target as unknown as Element).matches(':focus-visible'),
};

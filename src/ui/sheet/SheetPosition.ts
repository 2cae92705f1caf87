import { createContext } from 'react';
import { AccessibleBottomSheetPosition } from './AccessibleBottomSheetPosition';

/** Tells a sheet's content where the sheet rests. */
export const SheetPosition = createContext<number>(AccessibleBottomSheetPosition.Initial);

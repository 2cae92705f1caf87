/** The scrolling body of a sheet, which shares its gestures. */
export { BottomSheetScrollView } from '@gorhom/bottom-sheet';

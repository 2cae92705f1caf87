/** The sheet's snap points from the lowest up. A closed sheet reports -1. */
export const AccessibleBottomSheetPosition = {
  Initial: 0,
  Top: 1,
} as const;
export type AccessibleBottomSheetPosition =
  (typeof AccessibleBottomSheetPosition)[keyof typeof AccessibleBottomSheetPosition];

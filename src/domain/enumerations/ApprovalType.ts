/**
 * What an approval is about: an accessibility feature or rider type.
 */
export const ApprovalType = {
  AccessibilityFeature: 'accessibilityFeature',
  RiderType: 'riderType',
} as const;
export type ApprovalType = (typeof ApprovalType)[keyof typeof ApprovalType];

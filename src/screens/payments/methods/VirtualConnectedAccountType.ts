/** Beside the kinds of account that the platform knows. */
export const VirtualConnectedAccountType = {
  /** The organisation's default way to pay, such as cash: nothing that the rider has stored. */
  Default: 'default',
} as const;
export type VirtualConnectedAccountType =
  (typeof VirtualConnectedAccountType)[keyof typeof VirtualConnectedAccountType];

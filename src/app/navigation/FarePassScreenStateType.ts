/** Whether the fare pass screen shows a pass to buy or a bought one. */
export enum FarePassScreenStateType {
  FarePass = 0,
  FarePassAllocation = 1,
}

export interface MomentRequest {
  /** What the dialog changes of the moment; the rest stays. */
  mode: 'date' | 'time';
  value: Date;
  minimum?: Date;
  maximum?: Date;
  /** On whose clock; the device's own, when missing. */
  timezone?: string;
}

/** Opens the phone's dialog for a date or a time. Gives nothing when the rider cancels it. */
export type PickMoment = (request: MomentRequest) => Promise<Date | undefined>;

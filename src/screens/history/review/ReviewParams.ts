import type { Request } from '@/domain/records/Request';

/** What every screen of the review stack is opened with. */
export interface ReviewParams {
  /** A plain copy of the completed ride. */
  request: Request;
  /** The rider leaves only by an answer. */
  canRiderTip: boolean;
  title: string;
  /** Set once an answer couldn't be sent: the rider may leave without one. */
  isLeavable?: boolean;
}

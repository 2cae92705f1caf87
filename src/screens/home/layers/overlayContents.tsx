import { Pathname } from '@/app/navigation/Pathname';
import type { LayerContents } from './LayerContents';
import { PathToCome } from './PathToCome';

/** What covers map and card. */
export const overlayContents: LayerContents = {
  [Pathname.RideOptionConfirmOrigin]: PathToCome,
  [Pathname.ScheduleEstimate]: PathToCome,
  [Pathname.SelectTripTime]: PathToCome,
};

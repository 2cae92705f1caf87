import { Pathname } from '@/app/navigation/Pathname';
import { ScheduleEstimateRouterScreen } from '@/screens/booking/time/ScheduleEstimateRouterScreen';
import { SelectTripTimeRouterScreen } from '@/screens/booking/time/SelectTripTimeRouterScreen';
import { HomeStores } from '../HomeStores';
import type { LayerContents } from './LayerContents';
import { PathToCome } from './PathToCome';

/** What covers map and card. */
export const overlayContents: LayerContents = {
  [Pathname.RideOptionConfirmOrigin]: PathToCome,
  [Pathname.ScheduleEstimate]: () => <ScheduleEstimateRouterScreen {...HomeStores} />,
  [Pathname.SelectTripTime]: () => <SelectTripTimeRouterScreen {...HomeStores} />,
};

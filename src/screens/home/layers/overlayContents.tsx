/*
 * Lists the screens for three paths that neither cardContents nor mapContents has. They work on
 * the same HomeStores as the cards, so a trip changed here is changed for the booking as well.
 */
import { Pathname } from '@/app/navigation/Pathname';
import { ScheduleEstimateRouterScreen } from '@/screens/booking/time/ScheduleEstimateRouterScreen';
import { SelectTripTimeRouterScreen } from '@/screens/booking/time/SelectTripTimeRouterScreen';
import { ConfirmOriginScreen } from '@/screens/search/pickup/ConfirmOriginScreen';
import { HomeStores } from '../HomeStores';
import type { LayerContents } from './LayerContents';

/** What covers map and card. */
export const overlayContents: LayerContents = {
  // The screen gets just the hub's function for clearing the estimate services, not the hub
  // itself.
  [Pathname.RideOptionConfirmOrigin]: ({ hub }) => (
    <ConfirmOriginScreen
      estimateInputStore={HomeStores.estimateInputStore}
      handleClearEstimateServices={hub.clearEstimateServices}
    />
  ),
  [Pathname.ScheduleEstimate]: () => <ScheduleEstimateRouterScreen {...HomeStores} />,
  [Pathname.SelectTripTime]: () => <SelectTripTimeRouterScreen {...HomeStores} />,
};

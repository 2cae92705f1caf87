import { SelectTripTimeScreen } from './SelectTripTimeScreen';
import { TripTimePath } from './TripTimePath';
import { type BookingStores, useTripTimePath } from './useTripTimePath';

export const SelectTripTimeRouterScreen = (stores: BookingStores) => (
  <TripTimePath title="" hideBorder>
    <SelectTripTimeScreen {...useTripTimePath(stores)} />
  </TripTimePath>
);

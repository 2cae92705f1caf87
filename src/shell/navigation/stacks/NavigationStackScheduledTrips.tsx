import { ScreenName } from '@/app/navigation/ScreenName';
import { st } from '@/app/texts/st';
import { getOptions } from '@/ui/theme/screenOptions';
import { framed } from '../framed';
import {
  ScreenStack,
  type ScreenOptions,
  type StackParams,
  type StackScreen,
} from '../ScreenStack';

export const NavigationStackScheduledTrips = () => <ScreenStack screens={screens} />;

const texts = st.screens;
const asCard: ScreenOptions = () => ({ ...getOptions(), presentation: 'card' });

const screens = [
  framed(ScreenName.ScheduledTripsList, {
    load: () =>
      (
        require('@/screens/history/lists/ScheduledTripsList') as typeof import('@/screens/history/lists/ScheduledTripsList')
      ).ScheduledTripsList,
    title: texts.scheduledTrips.title(),
  }),
  framed(ScreenName.ScheduledTrip, {
    load: () =>
      (
        require('@/screens/history/scheduled/ScheduledTrip') as typeof import('@/screens/history/scheduled/ScheduledTrip')
      ).ScheduledTrip,
    title: texts.scheduledTrip.title(),
    options: asCard,
  }),
  framed(ScreenName.ScheduledJourney, {
    load: () =>
      (
        require('@/screens/history/journey/TripDetails') as typeof import('@/screens/history/journey/TripDetails')
      ).TripDetails,
    title: texts.scheduledTrip.title(),
    options: asCard,
  }),
  framed(ScreenName.ReturnTrip, {
    load: () =>
      (
        require('@/screens/history/return/ReturnTripScreen') as typeof import('@/screens/history/return/ReturnTripScreen')
      ).ReturnTripScreen,
    title: '',
    showCloseButton: true,
  }),
] as const satisfies readonly StackScreen[];

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.GroupScheduledTripsList]: StackParams<typeof screens>;
    }
  }
}

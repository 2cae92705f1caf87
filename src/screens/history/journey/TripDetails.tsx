import { useNavigation, useRoute } from '@react-navigation/native';
import type { RouteOf } from '@/app/navigation/RouteOf';
import { ScreenName } from '@/app/navigation/ScreenName';
import type { Journey } from '@/domain/records/Journey';
import { TripDetailsView } from './TripDetailsView';

interface TripDetailsParams {
  journey: Journey;
  isCancellable: boolean;
}

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.PastJourney]: TripDetailsParams;
      [ScreenName.ScheduledJourney]: TripDetailsParams;
    }
  }
}

/** A journey, past or to come. */
export const TripDetails = () => {
  const { params } =
    useRoute<RouteOf<typeof ScreenName.PastJourney | typeof ScreenName.ScheduledJourney>>();
  const { goBack, navigate } = useNavigation();

  return (
    <TripDetailsView
      {...params}
      handleNavigateJourneyCancellation={(journeyId) =>
        navigate(ScreenName.JourneyCancellation, { journeyId, onSuccessCallback: goBack })
      }
    />
  );
};

import { useNavigation, useRoute } from '@react-navigation/native';
import type { RouteOf } from '@/app/navigation/RouteOf';
import { ScreenName } from '@/app/navigation/ScreenName';
import type { Journey } from '@/domain/records/Journey';
import { useClose } from '@/ui/navigation/useClose';
import { TripDetailsView } from './TripDetailsView';

interface TripDetailsParams {
  journey: Journey;
  isCancellable: boolean;
  onCancelled?: () => void;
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
  const { journey, isCancellable, onCancelled } =
    useRoute<RouteOf<typeof ScreenName.PastJourney | typeof ScreenName.ScheduledJourney>>().params;
  const { navigate } = useNavigation();
  const close = useClose();

  const onSuccessCallback = () => {
    onCancelled?.();
    close();
  };

  return (
    <TripDetailsView
      journey={journey}
      isCancellable={isCancellable}
      handleNavigateJourneyCancellation={(journeyId) =>
        navigate(ScreenName.JourneyCancellation, { journeyId, onSuccessCallback })
      }
    />
  );
};

import { useRoute } from '@react-navigation/native';
import type { RouteOf } from '@/app/navigation/RouteOf';
import type { ScreenName } from '@/app/navigation/ScreenName';
import { JourneyCancellationView } from './JourneyCancellationView';

interface JourneyCancellationParams {
  journeyId: string;
  /** Called once the platform has cancelled the journey, before the screen closes. */
  onSuccessCallback: () => void;
}
declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.JourneyCancellation]: JourneyCancellationParams;
    }
  }
}

export const JourneyCancellationScreen = () => {
  const { params } = useRoute<RouteOf<typeof ScreenName.JourneyCancellation>>();
  return (
    <JourneyCancellationView
      journeyId={params.journeyId}
      onSuccessCallback={params.onSuccessCallback}
    />
  );
};

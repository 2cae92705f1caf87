import { StackActions, useNavigation, useRoute } from '@react-navigation/native';
import type { EstimateInput } from '@/app/booking/EstimateInput';
import type { RouteOf } from '@/app/navigation/RouteOf';
import { ScreenName } from '@/app/navigation/ScreenName';
import type { Estimate } from '@/domain/records/Estimate';
import type { Journey } from '@/domain/records/Journey';
import type { Request } from '@/domain/records/Request';
import { ReturnTripScreenView } from './ReturnTripScreenView';

/** What was booked for later: a ride at its estimate, or a journey from its booking input. */
export type BookedTrip =
  | { request: Request; estimate: Estimate | null; journey: null; userInput: null }
  | { request: null; estimate: null; journey: Journey; userInput: EstimateInput };

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.ReturnTrip]: BookedTrip;
    }
  }
}

export const ReturnTripScreen = () => {
  const { params } = useRoute<RouteOf<typeof ScreenName.ReturnTrip>>();
  const { dispatch, goBack, navigate } = useNavigation();

  return (
    <ReturnTripScreenView
      trip={params}
      handleGoBack={goBack}
      handleNavigateScheduledTrips={() =>
        dispatch(
          // On top: the way back from the list leads here.
          StackActions.push(ScreenName.GroupScheduledTripsList, {
            screen: ScreenName.ScheduledTripsList,
            params: {},
          }),
        )
      }
      handleNavigateSetProfile={() =>
        navigate(ScreenName.GroupAccount, {
          screen: ScreenName.SetProfile,
          params: { isOnboarding: false },
        })
      }
    />
  );
};

import { StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import type { EstimateInput } from '@/app/booking/EstimateInput';
import type { RouteOf } from '@/app/navigation/RouteOf';
import { ScreenName } from '@/app/navigation/ScreenName';
import { RequestStore } from '@/app/rides/RequestStore';
import type { Journey } from '@/domain/records/Journey';
import type { BookedRide } from '@/screens/booking/confirm/onPressRequestCreation';
import { useLeave } from '@/ui/navigation/useLeave';
import { ReturnTripScreenView } from './ReturnTripScreenView';

/** What was booked for later: a ride, or a journey from its booking input. */
export type BookedTrip =
  BookedRide | { request: null; estimate: null; journey: Journey; userInput: EstimateInput };

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.ReturnTrip]: BookedTrip;
    }
  }
}

export const ReturnTripScreen = observer(() => {
  const { params } = useRoute<RouteOf<typeof ScreenName.ReturnTrip>>();
  const { dispatch, goBack, navigate } = useNavigation();
  const leave = useLeave();

  // Riders who are told that the ride won't come must not read here that it is scheduled.
  const hasFailed = getRideIds(params).includes(RequestStore.untoldFailure?.id);
  useEffect(() => {
    if (hasFailed) leave();
  }, [hasFailed, leave]);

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
});

const getRideIds = ({ request, journey }: BookedTrip): (string | undefined)[] =>
  request ? [request.id] : (journey.requestIds ?? []);

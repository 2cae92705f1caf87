import { StackActions, useIsFocused, useNavigation, useRoute } from '@react-navigation/native';
import { useLayoutEffect, useState } from 'react';
import type { EstimateInput } from '@/app/booking/EstimateInput';
import type { RouteOf } from '@/app/navigation/RouteOf';
import { ScreenName } from '@/app/navigation/ScreenName';
import type { Journey } from '@/domain/records/Journey';
import type { BookedRide } from '@/screens/booking/confirm/onPressRequestCreation';
import { useLeave } from '@/ui/navigation/useLeave';
import { useEffectEvent } from '@/ui/state/useEffectEvent';
import { useFailedRides } from '../useFailedRides';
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

export const ReturnTripScreen = () => {
  const { params } = useRoute<RouteOf<typeof ScreenName.ReturnTrip>>();
  const { dispatch, goBack, navigate } = useNavigation();
  const leave = useEffectEvent(useLeave());

  // Riders who are told that the ride won't come must not read here that it is scheduled.
  const [hasFailed, setFailed] = useState(false);
  useFailedRides(({ id }) => {
    if (getRideIds(params).includes(id)) setFailed(true);
  });
  // The list of trips may lie above this screen. It is left once it is in front again.
  const isFocused = useIsFocused();
  useLayoutEffect(() => {
    if (hasFailed && isFocused) leave();
  }, [hasFailed, isFocused]);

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

const getRideIds = ({ request, journey }: BookedTrip): string[] =>
  request ? [request.id] : (journey.requestIds ?? []);

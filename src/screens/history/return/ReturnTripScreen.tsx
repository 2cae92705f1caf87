import { StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import type { EstimateInput } from '@/app/booking/EstimateInput';
import type { RouteOf } from '@/app/navigation/RouteOf';
import { ScreenName } from '@/app/navigation/ScreenName';
import { isOngoing } from '@/app/rides/requestStatuses';
import { RequestStatus } from '@/domain/enumerations/RequestStatus';
import type { Journey } from '@/domain/records/Journey';
import type { BookedRide } from '@/screens/booking/confirm/onPressRequestCreation';
import { useLeaveWhen } from '@/ui/navigation/useLeaveWhen';
import { useOnRideChange } from '../useOnRideChange';
import { useOnRideFailure } from '../useOnRideFailure';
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

  // Riders who know that the ride won't come must not read here that it is scheduled.
  const [isOver, setOver] = useState(false);
  const handleOver = (id: string) => {
    if (getIds(params).includes(id)) setOver(true);
  };
  useOnRideFailure(({ id }) => handleOver(id));
  useLeaveWhen(isOver);

  const [trip, setTrip] = useState(params);
  useOnRideChange((request) => {
    // On another phone, or by the agency for the rider.
    if (request.status === RequestStatus.Cancelled) handleOver(request.id);
    // One that is over may have no times.
    if (!trip.request || trip.request.id !== request.id || !isOngoing(request)) return;
    setTrip({ ...trip, request });
  });

  return (
    <ReturnTripScreenView
      trip={trip}
      handleGoBack={goBack}
      handleNavigateScheduledTrips={() =>
        dispatch(
          // On top: the way back from the list leads here.
          StackActions.push(ScreenName.GroupScheduledTripsList, {
            screen: ScreenName.ScheduledTripsList,
            params: { onTripCancelled: handleOver },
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

/** A long list may show a journey's rides by themselves. */
const getIds = ({ request, journey }: BookedTrip): string[] =>
  request ? [request.id] : [journey.id, ...(journey.requestIds ?? [])];

import { toJS } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLocation } from 'react-router';
import { AnalyticsHelper } from '@/app/analytics/AnalyticsHelper';
import { EventName } from '@/app/analytics/EventName';
import { isOnDemandLeg } from '@/app/journeys/JourneyLegHelpers';
import { JourneyStore } from '@/app/journeys/JourneyStore';
import { HomePath } from '@/app/navigation/HomePath';
import { Pathname } from '@/app/navigation/Pathname';
import { RequestStore } from '@/app/rides/RequestStore';
import { RequestStatus } from '@/domain/enumerations/RequestStatus';
import type { Request } from '@/domain/records/Request';
import type { FareTarget } from '@/domain/rules/FareSemantics';
import { DateTime } from '@/domain/time/DateTime';
import type { MapRef } from '@/map/MapRef';
import { CardWrapper } from '@/ui/map-controls/CardWrapper';
import { BackButton } from '@/ui/navigation/BackButton';
import { useNavigateToScreen } from '@/ui/navigation/useNavigateToScreen';
import { BottomSheetWrapper } from '@/ui/sheet/BottomSheetWrapper';
import { useEffectEvent } from '@/ui/state/useEffectEvent';
import { ActiveRequestCompletionObserver } from '../ActiveRequestCompletionObserver';
import { RequestProcessingCard } from '../processing/RequestProcessingCard';
import { isPaidWithTicket } from '../tickets/isPaidWithTicket';
import { TicketsButton } from '../tickets/TicketsButton';
import { onNoDriversAvailable } from './onNoDriversAvailable';
import { RequestCard } from './RequestCard';
import type { OpenRequestCancellation } from './useCancelRide';
import { useFollowedRide } from './useFollowedRide';
import { useVehicle } from './useVehicle';

type OpenRequestOptions = (params: { requestId: string; serviceId: string }) => void;

interface Props {
  mapRef: MapRef;
  handleNavigateDiscountDetails: (target: FareTarget) => void;
  handleNavigateRequestCancellation: OpenRequestCancellation;
  handleNavigateRequestRiderOptions: OpenRequestOptions;
  handleNavigateRequestAccessibilityOptions: OpenRequestOptions;
  handleNavigateTickets: () => void;
}

/** Follows the rider's active ride, from the search for a vehicle to the drop-off. */
export const RequestScreen = observer(({ handleNavigateTickets, ...props }: Props) => {
  const request = useFollowedRide();
  const hasTickets = !!request && isPaidWithTicket(request);
  useRideViews(RequestStore.activeRequest);

  return (
    <View pointerEvents="box-none" style={styles.screen} testID="requestView">
      <EndOfRide />
      {hasTickets && <TicketsButton onPress={handleNavigateTickets} />}
      {request && <CardContent {...props} request={request} hasTopButtons={hasTickets} />}
    </View>
  );
});

type CardProps = Omit<Props, 'handleNavigateTickets'> & {
  request: Request;
  hasTopButtons: boolean;
};

const CardContent = observer(({ request, mapRef, hasTopButtons, ...navigation }: CardProps) => {
  const navigateToScreen = useNavigateToScreen();
  const vehicle = useVehicle(request.vehicleId);
  const goHome = () => navigateToScreen(Pathname.Home);
  const { id: requestId, serviceId } = request;

  if (request.status === RequestStatus.Processing) {
    return (
      <CardWrapper containerStyle={styles.card}>
        <BackButton onPress={goHome} containerStyles={styles.back} />
        <RequestProcessingCard
          request={request}
          handleNavigateRequestCancellation={navigation.handleNavigateRequestCancellation}
        />
      </CardWrapper>
    );
  }
  return (
    <BottomSheetWrapper>
      <RequestCard
        request={request}
        vehicle={vehicle}
        mapRef={mapRef}
        isShowingTopButtons={hasTopButtons}
        handleBackPress={goHome}
        handleNavigateRequestCancellation={navigation.handleNavigateRequestCancellation}
        handleNavigateRequestRiderOptions={() =>
          navigation.handleNavigateRequestRiderOptions({ requestId, serviceId })
        }
        handleNavigateRequestAccessibilityOptions={() =>
          navigation.handleNavigateRequestAccessibilityOptions({ requestId, serviceId })
        }
        handleNavigateDiscountDetails={() =>
          navigation.handleNavigateDiscountDetails({
            fare: toJS(request.fare),
            fareRedemptions: toJS(request.fareRedemptions),
          })
        }
      />
    </BottomSheetWrapper>
  );
});

/** Draws nothing. Leads the rider on when the ride is over; home tells why it failed. */
const EndOfRide = () => {
  const navigateToScreen = useNavigateToScreen();
  const state: { selectedEstimateId?: string } | null = useLocation().state;
  const goHome = () => navigateToScreen(Pathname.Home);

  const leaveWithoutRide = useEffectEvent(() => {
    if (!RequestStore.activeRequest) goHome();
  });
  useEffect(() => leaveWithoutRide(), []);

  const leadOn = async (request: Request) => {
    // A phone that lay in a pocket may hear of the ride's end before it hears of the journey.
    await JourneyStore.catchUp();
    // The rider may have gone on meanwhile.
    if (HomePath.current !== Pathname.RequestActive) return;
    navigateToScreen(
      // Whoever goes on by bus needs to see where it leaves. How the ride was is asked later.
      isFollowedByLeg(request) ? Pathname.JourneyInProgress : Pathname.RequestLastCompleted,
    );
  };

  return (
    <ActiveRequestCompletionObserver
      onNoDriversAvailable={(request) =>
        onNoDriversAvailable(
          request,
          state?.selectedEstimateId ?? null,
          () => navigateToScreen(-1),
          goHome,
        )
      }
      onCancelled={goHome}
      onCompleted={(request) => void leadOn(request)}
      onGone={goHome}
    />
  );
};

/** Whether the ride belongs to a journey that goes on after it. */
function isFollowedByLeg({ estimateId }: Request): boolean {
  const legs = JourneyStore.activeJourney?.legs ?? [];
  return legs.slice(0, -1).some((leg) => isOnDemandLeg(leg) && leg.estimateId === estimateId);
}

/** Tells of each state in which the rider sees the ride. */
function useRideViews(request: Request | null): void {
  const track = useEffectEvent(() => {
    if (!request) return;
    const { id, estimateId, status, intentType, scheduledPickupTs, fleet } = request;
    AnalyticsHelper.track(EventName.ViewActiveRequestScreen, {
      requestId: id,
      estimateId,
      status,
      intentType,
      scheduledPickupTs: scheduledPickupTs
        ? DateTime.unix(scheduledPickupTs).format('HH:mm')
        : null,
      fleetType: fleet?.type,
    });
  });
  useEffect(() => track(), [request?.status]);
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  card: { bottom: 0 },
  back: { width: 'auto', marginTop: 0, marginLeft: 16, marginBottom: 16 },
});

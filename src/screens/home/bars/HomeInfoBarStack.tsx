/*
 * Chooses which bars stand on the home screen and in what order: the ride to rate, the next ride,
 * the journey. Rides, journey and connection are read from the stores during the render, which the
 * observer wrapper turns into a redraw when they change; the next ride comes as a prop. The review
 * and tip callbacks are merely passed on to the completed ride's bar. Without a connection the
 * bars stay, but disabled.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { JourneyStore } from '@/app/journeys/JourneyStore';
import { Pathname } from '@/app/navigation/Pathname';
import { ApiStore } from '@/app/requests/ApiStore';
import { RequestStore } from '@/app/rides/RequestStore';
import { RequestStatus } from '@/domain/enumerations/RequestStatus';
import type { Organization } from '@/domain/records/Organization';
import type { Request } from '@/domain/records/Request';
import { useNavigateToScreen } from '@/ui/navigation/useNavigateToScreen';
import type { HomeNavigation } from '../HomeNavigation';
import { ActiveJourneyInfoBar } from './ActiveJourneyInfoBar';
import { ActiveRequestInfoBar } from './ActiveRequestInfoBar';
import { BrandInfoBar } from './BrandInfoBar';
import { CompletedRequestInfoBar } from './CompletedRequestInfoBar';

type Props = Pick<
  HomeNavigation,
  'handleNavigateReview' | 'handleNavigateTip' | 'handleNavigateWebView'
> & {
  nextRequest?: Request;
  organization: Organization;
};

/** Bars that tell how the rider's trips stand. A newcomer sees a welcome instead. */
export const HomeInfoBarStack = observer(
  ({
    nextRequest,
    organization,
    handleNavigateReview,
    handleNavigateTip,
    handleNavigateWebView,
  }: Props) => {
    const navigateToScreen = useNavigateToScreen();
    // Until the rides are loaded, an empty store says nothing about the rider, and someone with
    // past trips would be welcomed as new. The hook above must stay ahead of this return.
    if (!RequestStore.isLoaded) return null;

    const disabled = !ApiStore.connected;
    const { lastCompletedRequest } = RequestStore;
    const { activeJourney } = JourneyStore;
    // A last ride counts here even when it needs no review, so a rider who has rated everything
    // gets no welcome.
    if (!lastCompletedRequest && !nextRequest && !activeJourney) {
      return (
        <View style={styles.column}>
          <BrandInfoBar
            organization={organization}
            handleNavigateWebView={handleNavigateWebView}
            disabled={disabled}
          />
        </View>
      );
    }

    // The flag alone isn't enough: a last ride with another status than Completed gets no rating
    // bar.
    const isReviewDue =
      lastCompletedRequest?.shouldRiderReview &&
      lastCompletedRequest.status === RequestStatus.Completed;
    // If the next ride belongs to the journey, one bar serves both: it opens the journey, and the
    // journey's own bar is left out.
    const isRideOfJourney = !!nextRequest && JourneyStore.holdsRequest(nextRequest);
    // Otherwise a rider whose last ride is already reviewed would get an empty column that still
    // takes up its bottom margin.
    if (!isReviewDue && !nextRequest && !activeJourney) return null;

    // The key on the rating bar ties it to one ride, so another ride mounts it afresh.
    return (
      <View style={styles.column}>
        {isReviewDue && (
          <CompletedRequestInfoBar
            key={lastCompletedRequest.id}
            completedRequest={lastCompletedRequest}
            handleNavigateReview={handleNavigateReview}
            handleNavigateTip={handleNavigateTip}
            isSingleBar={!nextRequest}
            disabled={disabled}
          />
        )}
        {nextRequest && (
          <ActiveRequestInfoBar
            request={nextRequest}
            handleNavigateTrip={() =>
              navigateToScreen(
                isRideOfJourney ? Pathname.JourneyInProgress : Pathname.RequestActive,
              )
            }
            disabled={disabled}
          />
        )}
        {activeJourney && !isRideOfJourney && <ActiveJourneyInfoBar disabled={disabled} />}
      </View>
    );
  },
);

const styles = StyleSheet.create({
  column: { gap: 8, marginHorizontal: 16, marginBottom: 12 },
});

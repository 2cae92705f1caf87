/*
 * Draws the home screen above the map: round buttons at the top and, depending on whether a ride
 * may be planned now, either the trip planner card or the plain sheet content. Updates that arrive
 * through useHomeUpdates go straight to the estimate handler. The props are handed on whole to the
 * card, so the navigation callbacks, the map ref and the input store reach it from here.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { EstimateInput } from '@/app/booking/EstimateInput';
import type { EstimateInputStore } from '@/app/booking/EstimateInputStore';
import { RequestStore } from '@/app/rides/RequestStore';
import { ServiceStore } from '@/app/services/ServiceStore';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { st } from '@/app/texts/st';
import type { MapRef } from '@/map/MapRef';
import { ErrorBoundary } from '@/ui/guards/ErrorBoundary';
import { RoundButton } from '@/ui/map-controls/RoundButton';
import { TopButtonsContainer } from '@/ui/map-controls/TopButtonsContainer';
import { AnnouncementHomeView } from './announcements/AnnouncementHomeView';
import { HomeCardWrapper } from './HomeCardWrapper';
import type { HomeNavigation } from './HomeNavigation';
import { HomeScheduledRequestsButton } from './HomeScheduledRequestsButton';
import { HomeTripPlannerCard } from './planner/HomeTripPlannerCard';
import { TopOfSheetContent } from './planner/TopOfSheetContent';
import { useHomeUpdates } from './useHomeUpdates';

interface Props extends HomeNavigation {
  /**
   * A null estimateInput and a missing serviceId are both allowed; the updates below pass them on
   * as they come.
   */
  handleNavigateEstimate: (estimateInput: EstimateInput | null, serviceId?: string) => void;
  mapRef: MapRef;
  estimateInputStore: EstimateInputStore;
}

export const HomeScreen = observer((props: Props) => {
  // Stands above the early return, as the other hook does, so that the hooks run in the same order
  // with or without an organization.
  useHomeUpdates(({ estimateInput, serviceId }) =>
    props.handleNavigateEstimate(estimateInput, serviceId),
  );

  const { bottom } = useSafeAreaInsets();
  const { organization, userOrgToken } = AuthenticatorHelper;
  if (!organization?.id) return null;

  // Where every ride starts at once, nobody plans another one during a ride.
  const canPlan = !RequestStore.activeRequest || ServiceStore.isSchedulingAllowed;

  // canPlan is false in one case: a request is active and scheduling isn't allowed. With an active
  // request and scheduling allowed, the planner stays. The two branches exclude each other, so one
  // card shows at a time. The announcements have an error boundary of their own, so that a failure
  // while they render leaves the other buttons in place.
  return (
    <View pointerEvents="box-none" style={styles.screen} testID="homeScreen">
      {!canPlan && (
        <HomeCardWrapper>
          <View pointerEvents="box-none" style={{ paddingBottom: bottom }}>
            <TopOfSheetContent {...props} />
          </View>
        </HomeCardWrapper>
      )}
      <TopButtonsContainer>
        {userOrgToken && (
          <RoundButton
            icon="user"
            accessibilityLabel={st.screens.account.buttonLabel()}
            testID="homeUserButton"
            onPress={props.handleNavigateAccount}
          />
        )}
        <ErrorBoundary>
          <AnnouncementHomeView
            handleNavigateListAnnouncements={props.handleNavigateListAnnouncements}
            handleNavigateAcknowledgeableAnnouncement={
              props.handleNavigateAcknowledgeableAnnouncement
            }
          />
        </ErrorBoundary>
        <HomeScheduledRequestsButton onPress={() => props.handleNavigateScheduledTrips({})} />
      </TopButtonsContainer>
      {canPlan && <HomeTripPlannerCard {...props} />}
    </View>
  );
});

const styles = StyleSheet.create({ screen: { flex: 1, paddingTop: 12 } });

/*
 * Lists the card for each path and fits its screen to the two props that a layer passes on, hub
 * and navigation. The hub carries what card and map share, such as the map ref and the selected
 * ride option. The booking stores come from HomeStores, one set for all these cards, so a later
 * card finds what an earlier one left there. A booking begins in the home card, which stores the
 * trip and then moves to the ride options.
 */
import { observer } from 'mobx-react-lite';
import { Pathname } from '@/app/navigation/Pathname';
import { RootNavigation } from '@/app/navigation/RootNavigation';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import type { EstimateInput } from '@/app/booking/EstimateInput';
import { EstimateConfirmServiceCard } from '@/screens/booking/confirm/EstimateConfirmServiceCard';
import { RideOptions } from '@/screens/booking/options/RideOptions';
import { LyftPassConfirmServiceCard } from '@/screens/booking/partner/LyftPassConfirmServiceCard';
import { RequestCustomFields } from '@/screens/booking/questions/RequestCustomFields';
import { SearchScreen } from '@/screens/search/SearchScreen';
import { SearchScreenStore } from '@/screens/search/SearchScreenStore';
import { LastCompletedRequestScreen } from '@/screens/trips/completed/LastCompletedRequestScreen';
import { JourneyActiveScreen } from '@/screens/trips/journeys/JourneyActiveScreen';
import { JourneyCustomFields } from '@/screens/trips/journeys/JourneyCustomFields';
import { JourneyEstimateScreen } from '@/screens/trips/journeys/JourneyEstimateScreen';
import { RequestScreen } from '@/screens/trips/ride/RequestScreen';
import { useNavigateToScreen } from '@/ui/navigation/useNavigateToScreen';
import { HomeScreen } from '../HomeScreen';
import { HomeStores } from '../HomeStores';
import type { LayerContents, LayerProps } from './LayerContents';

const HomeContent = observer(({ hub, navigation }: LayerProps) => {
  const navigateToScreen = useNavigateToScreen();
  const { userOrgToken, user } = AuthenticatorHelper;
  // Checked before HomeScreen mounts, so nothing in it runs without a token and a full user. The
  // hook stays above, as it must run on every render.
  if (!userOrgToken || !AuthenticatorHelper.isFullUser(user)) return null;

  // Null stands for a trip that couldn't be made out; then the search, the booking and the path
  // stay as they are.
  const handleNavigateEstimate = (estimateInput: EstimateInput | null, serviceId?: string) => {
    if (!estimateInput) return;
    // Search store and hub get the trip before the path changes, so that the ride options find it
    // when they mount.
    SearchScreenStore.replaceSearchedTrip(estimateInput);
    hub.beginBooking(estimateInput);
    // A service id travels as location state. Without one the ride options open with no state.
    navigateToScreen(Pathname.RideOptions, serviceId ? { state: { serviceId } } : {});
    RootNavigation.returnToHome();
  };

  return (
    <HomeScreen
      {...navigation}
      handleNavigateEstimate={handleNavigateEstimate}
      mapRef={hub.mapRef}
      estimateInputStore={HomeStores.estimateInputStore}
    />
  );
});

const SearchContent = ({ hub }: LayerProps) => (
  <SearchScreen handleFitMapToCoordinate={hub.fitMapToCoordinate} />
);

/**
 * The map layer's RequestMap gets the same ref, so card and map work on one map.
 */
const ActiveRequestContent = ({ hub, navigation }: LayerProps) => (
  <RequestScreen {...navigation} mapRef={hub.mapRef} />
);

const LastRequestContent = ({ navigation }: LayerProps) => (
  <LastCompletedRequestScreen {...navigation} />
);

/**
 * Spreading HomeStores passes each store as a prop under its own name, so renaming one there
 * changes the props here and in the other cards that do so.
 */
const RideOptionsContent = ({ hub, navigation }: LayerProps) => (
  <RideOptions
    {...HomeStores}
    hub={hub}
    handleNavigateConfirmFleetAgreements={navigation.handleNavigateConfirmFleetAgreements}
    confirmServicePathname={Pathname.RideOptionsConfirmService}
  />
);

/**
 * The Lyft estimates are read here and not in the card, so this wrapper has to be the observer for
 * a change in them to reach it.
 */
const LyftPassContent = observer(() => (
  <LyftPassConfirmServiceCard
    lyftEstimates={HomeStores.estimateStore.lyftEstimates}
    estimateInputStore={HomeStores.estimateInputStore}
  />
));

/**
 * The confirm card needs a trip that isn't null. While the store has none, nothing is drawn.
 */
const ConfirmServiceContent = observer(({ hub, navigation }: LayerProps) => {
  const { estimateInput } = HomeStores.estimateInputStore;
  return estimateInput ? (
    <EstimateConfirmServiceCard
      {...HomeStores}
      estimateInput={estimateInput}
      selectedRideOptionId={hub.selectedRideOptionId}
      handleNavigateReturnTrip={navigation.handleNavigateReturnTrip}
    />
  ) : null;
});

/** The cards over the map. */
export const cardContents: LayerContents = {
  [Pathname.Home]: HomeContent,
  [Pathname.Search]: SearchContent,
  [Pathname.RideOptions]: RideOptionsContent,
  // Components written inline in this object are made once, when the module loads. Made during a
  // render, they would be a new type each time, and React would mount the card again and lose its
  // state.
  [Pathname.RequestCustomFields]: () => <RequestCustomFields {...HomeStores} />,
  // The navigation handlers are spread last, so they would win over a store of the same name.
  [Pathname.JourneyCustomFields]: ({ navigation }) => (
    <JourneyCustomFields {...HomeStores} {...navigation} />
  ),
  [Pathname.RideOptionsConfirmService]: ConfirmServiceContent,
  [Pathname.LyftPassLink]: LyftPassContent,
  [Pathname.Journey]: ({ navigation }) => <JourneyEstimateScreen {...navigation} />,
  // The next ride's bar on the home screen leads to this path when the ride belongs to the active
  // journey.
  [Pathname.JourneyInProgress]: ({ navigation }) => <JourneyActiveScreen {...navigation} />,
  [Pathname.RequestActive]: ActiveRequestContent,
  [Pathname.RequestLastCompleted]: LastRequestContent,
};

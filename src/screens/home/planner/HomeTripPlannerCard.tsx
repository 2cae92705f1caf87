import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import type { EstimateInputStore } from '@/app/booking/EstimateInputStore';
import { Pathname } from '@/app/navigation/Pathname';
import { ApiStore } from '@/app/requests/ApiStore';
import { RequestStore } from '@/app/rides/RequestStore';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { CurrentLocationButton } from '@/map/CurrentLocationButton';
import type { MapRef } from '@/map/MapRef';
import type { SearchRouteState } from '@/screens/search/SearchRouteState';
import { ErrorBoundary } from '@/ui/guards/ErrorBoundary';
import { NetworkErrorPill } from '@/ui/map-controls/NetworkErrorPill';
import { PillArea } from '@/ui/map-controls/PillArea';
import { useNavigateToScreen } from '@/ui/navigation/useNavigateToScreen';
import { AccessibleBottomSheetPosition } from '@/ui/sheet/AccessibleBottomSheetPosition';
import { AccessibleBottomSheetView } from '@/ui/sheet/AccessibleBottomSheetView';
import { BottomSheetScrollView } from '@/ui/sheet/BottomSheetScrollView';
import { Text } from '@/ui/text/Text';
import { HomeInfoBarStack } from '../bars/HomeInfoBarStack';
import type { HomeNavigation } from '../HomeNavigation';
import { greetingTypeBasedOnTime } from './greetingTypeBasedOnTime';
import { HomeFavIconRow } from './HomeFavIconRow';
import { HomeSearchBar } from './HomeSearchBar';

type Props = Pick<
  HomeNavigation,
  | 'handleNavigateOnboarding'
  | 'handleNavigateSetFavoriteLocation'
  | 'handleNavigateWebView'
  | 'handleNavigateReview'
  | 'handleNavigateTip'
> & {
  mapRef: MapRef;
  estimateInputStore: EstimateInputStore;
};

/** The home screen's sheet. Bars about the rider's trips stand on its upper edge. */
export const HomeTripPlannerCard = observer((props: Props) => {
  const { rider, organization } = AuthenticatorHelper;
  const navigateToScreen = useNavigateToScreen();
  if (!rider || !organization) return null;

  const navigateToSearch = (state?: SearchRouteState) =>
    navigateToScreen(Pathname.Search, { state });

  return (
    <AccessibleBottomSheetView
      index={AccessibleBottomSheetPosition.Initial}
      snapPoints={SNAP_POINTS}
      enableContentPanningGesture
      enableOverDrag
      topOfSheetContent={<TopOfSheetContent {...props} />}
    >
      <View style={styles.head}>
        <Text fontBold numberOfLines={1} accessibilityRole="header">
          {greetingTypeBasedOnTime({ firstName: rider.firstName ?? '' })}
        </Text>
        <HomeSearchBar
          handleNavigateOnboarding={props.handleNavigateOnboarding}
          navigateToSearch={navigateToSearch}
          estimateInputStore={props.estimateInputStore}
        />
      </View>
      <BottomSheetScrollView contentContainerStyle={styles.places}>
        <ErrorBoundary>
          <HomeFavIconRow
            handleNavigateSetFavoriteLocation={props.handleNavigateSetFavoriteLocation}
            navigateToSearch={navigateToSearch}
            estimateInputStore={props.estimateInputStore}
          />
        </ErrorBoundary>
      </BottomSheetScrollView>
    </AccessibleBottomSheetView>
  );
});

const SNAP_POINTS = ['37%', '60%'];

const TopOfSheetContent = observer((props: Props) => {
  const { organization } = AuthenticatorHelper;
  return (
    <View pointerEvents="box-none">
      {!ApiStore.connected && (
        <PillArea>
          <NetworkErrorPill />
        </PillArea>
      )}
      <CurrentLocationButton mapRef={props.mapRef} styles={styles.locationButton} />
      {organization && (
        <ErrorBoundary>
          <HomeInfoBarStack
            nextRequest={RequestStore.activeRequest ?? undefined}
            organization={organization}
            handleNavigateReview={props.handleNavigateReview}
            handleNavigateTip={props.handleNavigateTip}
            handleNavigateWebView={props.handleNavigateWebView}
          />
        </ErrorBoundary>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  head: { zIndex: 1, gap: 12, paddingHorizontal: 16, paddingTop: 4, paddingBottom: 8 },
  places: { paddingHorizontal: 16, paddingBottom: 16 },
  locationButton: { alignSelf: 'flex-end', marginRight: 16, marginBottom: 13 },
});

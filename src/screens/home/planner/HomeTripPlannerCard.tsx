import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { EstimateInputStore } from '@/app/booking/EstimateInputStore';
import { Pathname } from '@/app/navigation/Pathname';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { withPassingTime } from '@/app/time/passingTime';
import type { MapRef } from '@/map/MapRef';
import type { SearchRouteState } from '@/screens/search/SearchRouteState';
import { ErrorBoundary } from '@/ui/guards/ErrorBoundary';
import { useNavigateToScreen } from '@/ui/navigation/useNavigateToScreen';
import { useReadingStart } from '@/ui/navigation/useReadingStart';
import { AccessibleBottomSheetPosition } from '@/ui/sheet/AccessibleBottomSheetPosition';
import { AccessibleBottomSheetView } from '@/ui/sheet/AccessibleBottomSheetView';
import { BottomSheetScrollView } from '@/ui/sheet/BottomSheetScrollView';
import { Text } from '@/ui/text/Text';
import type { HomeNavigation } from '../HomeNavigation';
import { greetingTypeBasedOnTime } from './greetingTypeBasedOnTime';
import { HomeFavIconRow } from './HomeFavIconRow';
import { HomeSearchBar } from './HomeSearchBar';
import { TopOfSheetContent } from './TopOfSheetContent';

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
  const greeting = useReadingStart();
  const { bottom } = useSafeAreaInsets();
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
        <Text
          ref={greeting}
          fontBold
          numberOfLines={1}
          adjustsFontSizeToFit
          accessibilityRole="header"
        >
          {withPassingTime(() => greetingTypeBasedOnTime({ firstName: rider.firstName ?? '' }))}
        </Text>
        <HomeSearchBar
          handleNavigateOnboarding={props.handleNavigateOnboarding}
          navigateToSearch={navigateToSearch}
          estimateInputStore={props.estimateInputStore}
        />
      </View>
      <BottomSheetScrollView
        contentContainerStyle={[styles.places, { paddingBottom: 16 + bottom }]}
      >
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

const styles = StyleSheet.create({
  head: { zIndex: 1, gap: 12, paddingHorizontal: 16, paddingTop: 4, paddingBottom: 8 },
  places: { paddingHorizontal: 16 },
});

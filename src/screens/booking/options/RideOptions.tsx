import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLocation } from 'react-router';
import type { BookingRouteState } from '@/app/booking/BookingRouteState';
import { EstimateServicesLoading } from '@/app/booking/EstimateServicesLoading';
import type { EstimateStore } from '@/app/booking/EstimateStore';
import type { UserFleetAgreementStore } from '@/app/fleets/UserFleetAgreementStore';
import { Pathname } from '@/app/navigation/Pathname';
import { textScale } from '@/device/textScale';
import type { Fleet } from '@/domain/records/Fleet';
import type { SearchFieldType } from '@/screens/search/SearchFieldType';
import type { SearchRouteState } from '@/screens/search/SearchRouteState';
import { SearchScreenStore } from '@/screens/search/SearchScreenStore';
import { BackButton } from '@/ui/navigation/BackButton';
import { useNavigateToScreen } from '@/ui/navigation/useNavigateToScreen';
import { BottomSheetWrapper } from '@/ui/sheet/BottomSheetWrapper';
import { OriginDestinationPill } from './OriginDestinationPill';
import { RideOptionsCard } from './RideOptionsCard';
import { RideOptionsLoadingCard } from './RideOptionsLoadingCard';
import {
  type RideOptionsHub,
  RideOptionsLoader,
  type RideOptionsStores,
} from './RideOptionsLoader';

interface Props extends RideOptionsStores {
  hub: RideOptionsHub;
  /** Where the book button leads for a service. */
  confirmServicePathname: string;
  handleNavigateConfirmFleetAgreements: (prompt: {
    fleets: Map<string, Fleet>;
    userFleetAgreementStore: UserFleetAgreementStore;
    progress: { index: number; length: number };
    estimateStore: EstimateStore;
  }) => void;
}

/** Which ride, when and for how much: the rider compares what takes them there, and chooses. */
export const RideOptions = observer((props: Props) => {
  const { hub, estimateStore, estimateInputStore, confirmServicePathname } = props;
  const navigateToScreen = useNavigateToScreen();
  const loader = useLoader(props);
  const { estimateInput } = estimateInputStore;
  // One line of large texts is too short to check an address by.
  const isTextLarge = textScale.useTextScale() > 1;

  const goBackFromRideOptions = () => navigateToScreen(-1);

  const handlePressPill = (initialFocus: SearchFieldType) => {
    SearchScreenStore.populateOriginDestinationFromPrevious();
    SearchScreenStore.setCurrentSearchField(initialFocus);
    const state: SearchRouteState = {
      originSuggestion: SearchScreenStore.originSearchField.selectedSuggestion,
      destinationSuggestion: SearchScreenStore.destinationSearchField.selectedSuggestion,
      initialFocus,
    };
    navigateToScreen(Pathname.Search, { state });
  };

  return (
    <View pointerEvents="box-none" style={styles.screen} testID="rideOptions">
      <OriginDestinationPill
        requestedPickupAddress={estimateInput?.requestedPickupAddress ?? ''}
        requestedDropoffAddress={estimateInput?.requestedDropoffAddress ?? ''}
        isOnOneLine={!isTextLarge}
        handlePressPill={handlePressPill}
      />
      {!estimateInput || isLoading(props) ? (
        <View pointerEvents="box-none" style={styles.loading}>
          <BackButton onPress={goBackFromRideOptions} />
          <RideOptionsLoadingCard />
        </View>
      ) : (
        <BottomSheetWrapper containerStyle={isTextLarge && styles.belowPill}>
          <RideOptionsCard
            hub={hub}
            estimateStore={estimateStore}
            estimateInputStore={estimateInputStore}
            confirmServicePathname={confirmServicePathname}
            handleBackPress={goBackFromRideOptions}
            handleRetry={loader.load}
            handleRefresh={loader.refresh}
          />
        </BottomSheetWrapper>
      )}
    </View>
  );
});

function useLoader(props: Props): RideOptionsLoader {
  const state = useLocation().state as BookingRouteState | null;
  const [loader] = useState(() => {
    const { estimateStore, userFleetAgreementStore } = props;
    return new RideOptionsLoader(props, props.hub, (fleets) =>
      props.handleNavigateConfirmFleetAgreements({
        fleets,
        userFleetAgreementStore,
        progress: { index: 0, length: fleets.size },
        estimateStore,
      }),
    );
  });
  useEffect(() => loader.open(state), [loader, state]);
  return loader;
}

const isLoading = ({ hub, estimateStore, userFleetAgreementStore }: Props): boolean =>
  hub.areRideOptionsLoading ||
  !estimateStore.estimatesAreReady ||
  !!estimateStore.loadingStore.isLoading(EstimateServicesLoading.EstimateServices) ||
  !!userFleetAgreementStore.loadingStore.isLoading();

const styles = StyleSheet.create({
  screen: { flex: 1 },
  loading: { flex: 1, justifyContent: 'flex-end' },
  belowPill: { position: 'relative', flex: 1 },
});

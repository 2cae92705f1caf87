import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { EstimateInput } from '@/app/booking/EstimateInput';
import type { EstimateInputStore } from '@/app/booking/EstimateInputStore';
import type { EstimateStore } from '@/app/booking/EstimateStore';
import { Pathname } from '@/app/navigation/Pathname';
import { withPassingTime } from '@/app/time/passingTime';
import { textScale } from '@/device/textScale';
import type { EstimateService } from '@/domain/records/EstimateService';
import { getButtonPadding } from '@/ui/map-controls/getButtonPadding';
import { BackButton } from '@/ui/navigation/BackButton';
import { useNavigateToScreen } from '@/ui/navigation/useNavigateToScreen';
import { AccessibleBottomSheetPosition } from '@/ui/sheet/AccessibleBottomSheetPosition';
import { AccessibleBottomSheetView } from '@/ui/sheet/AccessibleBottomSheetView';
import { BottomSheetScrollView } from '@/ui/sheet/BottomSheetScrollView';
import { colors } from '@/ui/theme/colors';
import { CreateRequestButton } from './CreateRequestButton';
import { EstimateServiceInfo } from './EstimateServiceInfo';
import { getPickupSubtitle } from './getPickupSubtitle';
import { type BookedRide, onPressRequestCreation } from './onPressRequestCreation';

interface Props {
  estimateInput: EstimateInput;
  estimateInputStore: EstimateInputStore;
  estimateStore: EstimateStore;
  selectedRideOptionId: string;
  service: EstimateService | null;
  handleBackPress: () => void;
  handleNavigateReturnTrip: (ride: BookedRide) => void;
}

const SNAP_POINTS = ['45%', '90%'];
const MARGIN = 16;

/** The chosen ride in a sheet over the map, and below it the button that books it. */
export const EstimateCardContainer = observer(
  ({
    estimateInput,
    estimateInputStore,
    estimateStore,
    selectedRideOptionId,
    service,
    handleBackPress,
    handleNavigateReturnTrip,
  }: Props) => {
    const navigateToScreen = useNavigateToScreen();
    const { bottom } = useSafeAreaInsets();
    const [footerHeight, setFooterHeight] = useState(0);
    // Nobody should have to look for the price: beside large texts, the low sheet has no room for it.
    const [isOpenAtFirst] = useState(textScale.useTextScale() > 1.2);
    const estimate = estimateStore.getSelectedEstimate(selectedRideOptionId);
    const isUpdating = !!service && !!estimateStore.loadingStore.isLoading(service.serviceId);

    const pickupSubtitle =
      estimate && !isUpdating
        ? withPassingTime(() => getPickupSubtitle(estimateInput, estimate, service))
        : '';

    const handleOnPressRequest = () =>
      onPressRequestCreation(
        selectedRideOptionId,
        estimateStore,
        estimateInputStore,
        handleNavigateReturnTrip,
        () => navigateToScreen(Pathname.Home),
        (selectedEstimateId) =>
          navigateToScreen(Pathname.RequestActive, { state: { selectedEstimateId } }),
      );

    return (
      <View pointerEvents="box-none" style={StyleSheet.absoluteFill}>
        <AccessibleBottomSheetView
          snapPoints={SNAP_POINTS}
          index={
            isOpenAtFirst
              ? AccessibleBottomSheetPosition.Top
              : AccessibleBottomSheetPosition.Initial
          }
          enableContentPanningGesture
          enableOverDrag
          topOfSheetContent={<BackButton onPress={handleBackPress} />}
        >
          <BottomSheetScrollView
            contentContainerStyle={[styles.content, { paddingBottom: footerHeight + MARGIN }]}
          >
            <EstimateServiceInfo
              estimate={estimate}
              pickupSubtitle={pickupSubtitle}
              service={service}
              estimateInputStore={estimateInputStore}
            />
          </BottomSheetScrollView>
        </AccessibleBottomSheetView>
        <View
          onLayout={({ nativeEvent }) => setFooterHeight(nativeEvent.layout.height)}
          style={[styles.footer, { paddingBottom: getButtonPadding({ bottom }) }]}
        >
          <CreateRequestButton
            isEstimateUpdating={isUpdating}
            service={service}
            handleOnPressRequest={handleOnPressRequest}
            selectedEstimate={estimate}
            estimateInput={estimateInput}
          />
        </View>
      </View>
    );
  },
);

const styles = StyleSheet.create({
  content: { paddingHorizontal: MARGIN },
  footer: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    paddingTop: MARGIN,
    paddingHorizontal: MARGIN,
    borderTopWidth: 1,
    borderTopColor: colors.gray30,
    backgroundColor: colors.white,
  },
});

import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { AnalyticsHelper } from '@/app/analytics/AnalyticsHelper';
import { EventName } from '@/app/analytics/EventName';
import type { EstimateRouteInput } from '@/app/booking/BookingRouteState';
import type { EstimateInputStore } from '@/app/booking/EstimateInputStore';
import { ParseEstimateHelper } from '@/app/booking/ParseEstimateHelper';
import { getTripTimePath } from '@/app/booking/getTripTimePath';
import { takeOverRouteInput } from '@/app/booking/takeOverRouteInput';
import { handleActionError } from '@/app/errors/handleActionError';
import { showFailure } from '@/app/errors/showFailure';
import { FeatureFlag } from '@/app/features/FeatureFlag';
import { LatestCall } from '@/app/LatestCall';
import { Pathname } from '@/app/navigation/Pathname';
import { ScreenName } from '@/app/navigation/ScreenName';
import { ServiceStore } from '@/app/services/ServiceStore';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { st } from '@/app/texts/st';
import { afterInteractions } from '@/device/afterInteractions';
import type { MapRef } from '@/map/MapRef';
import { useNavigateToScreen } from '@/ui/navigation/useNavigateToScreen';
import { LocationNoteType } from '../notes/LocationNoteType';
import { SearchFieldType } from '../SearchFieldType';
import { SearchScreenStore } from '../SearchScreenStore';
import { ConfirmOriginCardView } from './ConfirmOriginCardView';
import { describeConfirmedPickup } from './describeConfirmedPickup';

interface Props {
  estimateInputStore: EstimateInputStore;
  handleClearEstimateServices: () => void;
  /** As it came to this screen. */
  estimateUserInput: EstimateRouteInput;
  addressName: string;
  /** Shows as long as there is no address. */
  placeName: string;
  /** The place under the pin isn't known yet. */
  loadingSuggestion: boolean;
  error: string | null;
  /** Gives the input with the place under the pin. */
  confirmPin: () => Promise<EstimateRouteInput>;
  mapRef: MapRef;
  latitudeDelta: number;
}

export const ConfirmOriginCard = ({
  estimateInputStore,
  handleClearEstimateServices,
  estimateUserInput,
  addressName,
  placeName,
  loadingSuggestion,
  error,
  confirmPin,
  mapRef,
  latitudeDelta,
}: Props) => {
  const navigateToScreen = useNavigateToScreen();
  const navigation = useNavigation();
  const [pickupNotes, setPickupNotes] = useState(estimateUserInput.pickupNotes ?? null);
  const [isConfirming, setIsConfirming] = useState(false);
  const [confirmations] = useState(() => new LatestCall());
  // A rider who has left the screen must not be led on.
  useEffect(() => () => confirmations.cancel(), [confirmations]);

  const initialOrigin = useRef('');
  useEffect(() => {
    initialOrigin.current ||= addressName;
  }, [addressName]);

  const confirm = async (isWanted: () => boolean) => {
    handleClearEstimateServices();
    const estimateInput = { ...(await confirmPin()), pickupNotes };
    const { requestedPickupTs, requestedDropoffTs } = estimateInputStore.estimateInput ?? {};
    const parsed = await ParseEstimateHelper.parseEstimate(
      // The path counts them in another form. The ride options take them over from there.
      { ...estimateInput, accessibilityFeatures: undefined },
      requestedPickupTs,
      requestedDropoffTs,
    );
    if (!isWanted()) return;
    if (!parsed) {
      showFailure(st.helpers.errorHelpers.generalAlertTitle(), st.errors.errorOccurred());
      return;
    }

    estimateInputStore.changePlaces(parsed);
    navigateToScreen(getNextPath(), { replace: true, state: { estimateInput } });

    const from = {
      address: initialOrigin.current,
      point: estimateUserInput.requestedPickupLocation,
    };
    // Measuring against every zone takes its time, which the rider shouldn't wait for.
    afterInteractions(() =>
      AnalyticsHelper.track(
        EventName.ConfirmPickupLocation,
        describeConfirmedPickup(from, parsed, ServiceStore.zonesMap),
      ),
    );
  };

  const handleConfirm = async () => {
    if (isConfirming) return;
    const isWanted = confirmations.begin();
    setIsConfirming(true);
    try {
      await confirm(isWanted);
    } catch (failure) {
      if (isWanted()) handleActionError(failure);
    } finally {
      setIsConfirming(false);
    }
  };

  const handlePressAddress = () => {
    // The search leads on with places alone: what a way back brings along, its time first of all, must outlast it.
    if (estimateUserInput.estimatedPickupTime) {
      estimateInputStore.reset({});
      estimateInputStore.setEstimateInput(
        takeOverRouteInput(estimateInputStore.getEstimateInput(), estimateUserInput),
      );
    }
    SearchScreenStore.setCurrentSearchField(SearchFieldType.Origin);
    navigateToScreen(Pathname.Search);
  };

  const address = addressName || placeName;

  const handlePressNote = (screenTitle: string) =>
    navigation.navigate(ScreenName.LocationNotes, {
      setNote: setPickupNotes,
      address,
      note: pickupNotes,
      type: LocationNoteType.Pickup,
      screenTitle,
      mixpanelScreenName: 'Confirm Origin Screen',
    });

  return (
    <ConfirmOriginCardView
      address={address}
      loadingSuggestion={loadingSuggestion}
      error={error}
      pickupNotes={pickupNotes}
      isConfirming={isConfirming}
      mapRef={mapRef}
      latitudeDelta={latitudeDelta}
      onPressAddress={handlePressAddress}
      onPressNote={handlePressNote}
      onConfirm={() => void handleConfirm()}
    />
  );
};

const getNextPath = (): Pathname =>
  AuthenticatorHelper.hasFeatureFlag(FeatureFlag.SchedulingBeforeEstimates)
    ? getTripTimePath()
    : Pathname.RideOptions;

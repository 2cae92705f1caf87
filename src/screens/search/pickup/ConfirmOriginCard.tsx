import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { type LayoutChangeEvent, ScrollView, StyleSheet, View } from 'react-native';
import { AnalyticsHelper } from '@/app/analytics/AnalyticsHelper';
import { EventName } from '@/app/analytics/EventName';
import type { EstimateRouteInput } from '@/app/booking/BookingRouteState';
import type { EstimateInputStore } from '@/app/booking/EstimateInputStore';
import { ParseEstimateHelper } from '@/app/booking/ParseEstimateHelper';
import { getTripTimePath } from '@/app/booking/getTripTimePath';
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
import { CurrentLocationButton } from '@/map/CurrentLocationButton';
import type { MapRef } from '@/map/MapRef';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { TouchableButtonWrapper } from '@/ui/buttons/TouchableButtonWrapper';
import { FieldError } from '@/ui/fields/FieldError';
import { TextButton } from '@/ui/buttons/TextButton';
import { EstimateCardButtonWrapper } from '@/ui/map-controls/EstimateCardButtonWrapper';
import { FloatingCard } from '@/ui/map-controls/FloatingCard';
import { BackButton } from '@/ui/navigation/BackButton';
import { NavigatorKind } from '@/ui/navigation/NavigatorKind';
import { useNavigateToScreen } from '@/ui/navigation/useNavigateToScreen';
import { useReadingStart } from '@/ui/navigation/useReadingStart';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';
import { areNotesOffered } from '../notes/areNotesOffered';
import { LocationNoteType } from '../notes/LocationNoteType';
import { SearchFieldType } from '../SearchFieldType';
import { SearchScreenStore } from '../SearchScreenStore';
import { describeConfirmedPickup } from './describeConfirmedPickup';

const texts = st.screens.confirmLocation;
const noteTexts = st.screens.locationNotes;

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
    SearchScreenStore.setCurrentSearchField(SearchFieldType.Origin);
    navigateToScreen(Pathname.Search);
  };

  const title = useReadingStart();
  const address = addressName || placeName;
  const noteTitle = pickupNotes ? noteTexts.editPickupNote() : noteTexts.addPickupNote();
  const handlePressNote = () =>
    navigation.navigate(ScreenName.LocationNotes, {
      setNote: setPickupNotes,
      address,
      note: pickupNotes,
      type: LocationNoteType.Pickup,
      screenTitle: noteTitle,
      mixpanelScreenName: 'Confirm Origin Screen',
    });

  // A card that shrinks with a shorter text would move the map under the rider's finger.
  const [minHeight, setMinHeight] = useState(0);
  const keepHeight = ({ nativeEvent }: LayoutChangeEvent) =>
    setMinHeight(Math.max(minHeight, nativeEvent.layout.height - BUTTON_ROW));

  const shownAddress = loadingSuggestion ? st.screens.search.loading() : address;

  return (
    <View pointerEvents="box-none" onLayout={keepHeight} style={styles.overlay}>
      <View pointerEvents="box-none" style={styles.buttons}>
        <BackButton navigator={NavigatorKind.Router} containerStyles={styles.back} />
        <CurrentLocationButton mapRef={mapRef} latitudeDelta={latitudeDelta} />
      </View>
      <FloatingCard customStyle={[styles.card, { minHeight }]}>
        <ScrollView style={styles.scroll} contentContainerStyle={styles.content}>
          <View>
            <Text ref={title} variant="header" s18>
              {texts.confirmStartLocation()}
            </Text>
            <Text aria-hidden variant="smSecondary">
              {texts.dragMap()}
            </Text>
          </View>
          <TouchableButtonWrapper
            label={`${texts.addressPrefix()}: ${shownAddress}`}
            hint={error ?? undefined}
            onPress={handlePressAddress}
            testID="confirmOriginTextInput"
            style={[styles.address, !!error && styles.wrong]}
          >
            <Text>{shownAddress}</Text>
          </TouchableButtonWrapper>
          <FieldError touched error={error ?? undefined} />
          {areNotesOffered() && (
            <View>
              {!!pickupNotes && (
                <Text
                  variant="smSecondary"
                  numberOfLines={2}
                  aria-label={`${noteTexts.pickupNote()}: ${pickupNotes}`}
                >
                  {pickupNotes}
                </Text>
              )}
              <TextButton
                role="button"
                text={pickupNotes ? noteTitle : `+ ${noteTitle}`}
                textVariant="interactive"
                onPress={handlePressNote}
              />
            </View>
          )}
        </ScrollView>
        <EstimateCardButtonWrapper>
          <PrimaryButton
            title={texts.confirmButton()}
            hint={error ?? undefined}
            disabled={loadingSuggestion || !!error}
            loading={isConfirming}
            onPress={() => void handleConfirm()}
          />
        </EstimateCardButtonWrapper>
      </FloatingCard>
    </View>
  );
};

const getNextPath = (): Pathname =>
  AuthenticatorHelper.hasFeatureFlag(FeatureFlag.SchedulingBeforeEstimates)
    ? getTripTimePath()
    : Pathname.RideOptions;

/** Of the round buttons, with the room around them. They stand over the map's lower edge. */
const BUTTON_ROW = 44 + 16;

const styles = StyleSheet.create({
  overlay: { maxHeight: '80%', marginTop: -BUTTON_ROW },
  buttons: {
    height: BUTTON_ROW,
    flexDirection: 'row',
    alignItems: 'flex-start',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
  },
  back: { width: 'auto', marginTop: 0, marginLeft: 0, marginBottom: 0 },
  card: { flexShrink: 1 },
  // Large texts that don't fit end above the button, not at its edge.
  scroll: { flexGrow: 1, flexShrink: 1, flexBasis: 'auto', marginBottom: 12 },
  content: { gap: 12, paddingHorizontal: 16 },
  address: {
    minHeight: 48,
    justifyContent: 'center',
    paddingHorizontal: 12,
    paddingVertical: 10,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.gray50,
  },
  wrong: { borderColor: colors.red50 },
});

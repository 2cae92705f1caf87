import { useState } from 'react';
import { type LayoutChangeEvent, ScrollView, StyleSheet, View } from 'react-native';
import { st } from '@/app/texts/st';
import { CurrentLocationButton } from '@/map/CurrentLocationButton';
import type { MapRef } from '@/map/MapRef';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { TextButton } from '@/ui/buttons/TextButton';
import { TouchableButtonWrapper } from '@/ui/buttons/TouchableButtonWrapper';
import { FieldError } from '@/ui/fields/FieldError';
import { EstimateCardButtonWrapper } from '@/ui/map-controls/EstimateCardButtonWrapper';
import { FloatingCard } from '@/ui/map-controls/FloatingCard';
import { BackButton } from '@/ui/navigation/BackButton';
import { NavigatorKind } from '@/ui/navigation/NavigatorKind';
import { useReadingStart } from '@/ui/navigation/useReadingStart';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';
import { areNotesOffered } from '../notes/areNotesOffered';

const texts = st.screens.confirmLocation;
const noteTexts = st.screens.locationNotes;

interface Props {
  address: string;
  /** The place under the pin isn't known yet. */
  loadingSuggestion: boolean;
  error: string | null;
  pickupNotes: string | null;
  isConfirming: boolean;
  mapRef: MapRef;
  latitudeDelta: number;
  onPressAddress: () => void;
  onPressNote: (title: string) => void;
  onConfirm: () => void;
}

export const ConfirmOriginCardView = ({
  address,
  loadingSuggestion,
  error,
  pickupNotes,
  isConfirming,
  mapRef,
  latitudeDelta,
  onPressAddress,
  onPressNote,
  onConfirm,
}: Props) => {
  const title = useReadingStart();
  const noteTitle = pickupNotes ? noteTexts.editPickupNote() : noteTexts.addPickupNote();

  // A card that shrinks with a shorter text would move the map under the rider's finger.
  const [minHeight, setMinHeight] = useState(0);
  const keepHeight = ({ nativeEvent }: LayoutChangeEvent) =>
    setMinHeight(Math.max(minHeight, nativeEvent.layout.height - BUTTON_ROW));

  const shownAddress = loadingSuggestion ? st.screens.search.loading() : address;

  return (
    <View pointerEvents="box-none" onLayout={keepHeight} style={styles.overlay}>
      <View pointerEvents="box-none" style={styles.buttons}>
        <BackButton navigator={NavigatorKind.Router} containerStyles={styles.back} />
        <CurrentLocationButton setsStart mapRef={mapRef} latitudeDelta={latitudeDelta} />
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
            onPress={onPressAddress}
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
                onPress={() => onPressNote(noteTitle)}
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
            onPress={onConfirm}
          />
        </EstimateCardButtonWrapper>
      </FloatingCard>
    </View>
  );
};

/** The height of the round buttons, with the room around them. They stand over the map's lower edge. */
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

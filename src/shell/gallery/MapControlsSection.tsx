/*
 * Shows the controls that float over a map, and two bottom sheets, on plain coloured areas instead
 * of a real map. Most buttons share one handler whose count appears in the card, which makes it
 * visible that a press arrived. The first sheet reports its position into state and shows it in
 * its own header text; the second starts closed and is opened through a ref by the button above
 * it.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { SecondaryButton } from '@/ui/buttons/SecondaryButton';
import { CardWrapper } from '@/ui/map-controls/CardWrapper';
import { EstimateCardButtonWrapper } from '@/ui/map-controls/EstimateCardButtonWrapper';
import { FloatingCard } from '@/ui/map-controls/FloatingCard';
import { MapButton } from '@/ui/map-controls/MapButton';
import { RoundButton } from '@/ui/map-controls/RoundButton';
import { TopButtonsContainer } from '@/ui/map-controls/TopButtonsContainer';
import {
  type AccessibleBottomSheetRef,
  AccessibleBottomSheetView,
} from '@/ui/sheet/AccessibleBottomSheetView';
import { BottomSheetScrollView } from '@/ui/sheet/BottomSheetScrollView';
import { Text } from '@/ui/text/Text';
import { lightColors } from '@/ui/theme/lightColors';

/**
 * The names are also the React keys in the sheet's list, so they must stay unique.
 */
const TICKETS = ['10-ride pass', 'Day ticket', 'Senior month pass', 'Single ride', 'Weekend pass'];

export const MapControlsSection = () => {
  // Shared by the buttons in both areas: pressing Back on the first sheet also raises the number
  // in the card.
  const [presses, setPresses] = useState(0);
  // Undefined until the sheet first reports a position, and then the text reads "its start". The
  // ?? there lets position 0 appear as 0, where || would hide it.
  const [position, setPosition] = useState<number>();
  // Null until the sheet has mounted, hence the optional call in the button. The sheet starts at
  // index -1, outside its snap points; snapToIndex(0) takes it to '50%', and index 1 is '90%', for
  // which the header says "in full".
  const tickets = useRef<AccessibleBottomSheetRef>(null);
  // The Trips button is given no handler, so pressing it does not count.
  const press = () => setPresses(presses + 1);

  return (
    <View style={{ gap: 16 }}>
      <View style={styles.map}>
        <TopButtonsContainer>
          <RoundButton icon="user" accessibilityLabel="Account" onPress={press} />
          <RoundButton icon="location-crosshairs" accessibilityLabel="Center" onPress={press} />
        </TopButtonsContainer>
        <TopButtonsContainer>
          <MapButton label="Zones" iconProps={{ icon: 'route' }} onPress={press} />
          <MapButton label="Stops" onPress={press} />
          <MapButton iconProps={{ icon: 'calendar-alt' }} accessibilityLabel="Trips" />
        </TopButtonsContainer>
        <CardWrapper>
          <FloatingCard>
            <Text variant="header" ph16 pb16>
              Pressed {presses} times
            </Text>
            <EstimateCardButtonWrapper>
              <PrimaryButton title="Book" onPress={press} />
            </EstimateCardButtonWrapper>
          </FloatingCard>
        </CardWrapper>
      </View>

      <SecondaryButton title="Open the tickets" onPress={() => tickets.current?.snapToIndex(0)} />
      <View style={styles.map}>
        <AccessibleBottomSheetView
          snapPoints={['35%', '80%']}
          onChangePosition={setPosition}
          topOfSheetContent={
            <View style={styles.top}>
              <RoundButton icon="chevron-left" accessibilityLabel="Back" onPress={press} />
            </View>
          }
        >
          <Text variant="header" ph16>
            The sheet is at {position ?? 'its start'}
          </Text>
        </AccessibleBottomSheetView>
        <AccessibleBottomSheetView
          ref={tickets}
          index={-1}
          snapPoints={['50%', '90%']}
          enablePanDownToClose
          getHeader={(_, at) => (
            <Text variant="header" p16>
              Tickets {at === 1 ? 'in full' : 'in short'}
            </Text>
          )}
        >
          <BottomSheetScrollView>
            {TICKETS.map((name) => (
              <Text key={name} ph16 pv16>
                {name}
              </Text>
            ))}
          </BottomSheetScrollView>
        </AccessibleBottomSheetView>
      </View>
    </View>
  );
};

/**
 * The fixed height gives the controls and sheets an area to sit in, and overflow clips whatever
 * goes past its edge, such as a sheet that is moved down.
 */
const styles = StyleSheet.create({
  map: {
    height: 420,
    gap: 16,
    marginHorizontal: -16,
    paddingTop: 16,
    overflow: 'hidden',
    backgroundColor: lightColors.borderMap,
  },
  top: { padding: 12, alignSelf: 'flex-start' },
});

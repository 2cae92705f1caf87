import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { RequestStore } from '@/app/rides/RequestStore';
import { st } from '@/app/texts/st';
import { BUTTON_DIAMETER } from '@/ui/map-controls/BUTTON_DIAMETER';
import { RoundButton } from '@/ui/map-controls/RoundButton';
import { WebColors } from '@/ui/theme/WebColors';

/** Leads to the rider's trips; a red dot tells that there are some to come. */
export const HomeScheduledRequestsButton = observer(({ onPress }: { onPress: () => void }) => (
  <View style={styles.holder}>
    <RoundButton
      icon="calendar-alt"
      accessibilityLabel={st.screens.scheduledTrips.title()}
      testID="scheduledTripsButton"
      onPress={onPress}
    />
    {RequestStore.hasScheduledRequests && (
      <View testID="scheduledTripsDot" pointerEvents="none" style={styles.dot} />
    )}
  </View>
));

const styles = StyleSheet.create({
  holder: { width: BUTTON_DIAMETER },
  dot: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 12,
    height: 12,
    borderRadius: 6,
    backgroundColor: WebColors.negativePrimary,
    // Above the button, which casts a shadow.
    elevation: 5,
  },
});

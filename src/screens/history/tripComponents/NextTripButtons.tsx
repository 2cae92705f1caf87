import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import type { EstimateRouteInput } from '@/app/booking/BookingRouteState';
import { Pathname } from '@/app/navigation/Pathname';
import { st } from '@/app/texts/st';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { SecondaryButton } from '@/ui/buttons/SecondaryButton';
import { useNewBooking } from '../useNewBooking';

const texts = st.screens.returnTrip;

/** What riders may want to book after looking at a trip. */
export const NextTripButtons = ({
  wayBack,
  children,
}: PropsWithChildren<{ wayBack: EstimateRouteInput }>) => {
  const beginBooking = useNewBooking();

  return (
    <View style={styles.column}>
      <PrimaryButton
        title={texts.bookReturn()}
        onPress={() => beginBooking(Pathname.RideOptionConfirmOrigin, { estimateInput: wayBack })}
      />
      <SecondaryButton title={texts.bookAnother()} onPress={() => beginBooking(Pathname.Search)} />
      {children}
    </View>
  );
};

const styles = StyleSheet.create({ column: { alignItems: 'center', gap: 10 } });

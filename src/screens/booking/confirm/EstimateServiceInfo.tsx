import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import type { EstimateInputStore } from '@/app/booking/EstimateInputStore';
import { st } from '@/app/texts/st';
import type { Estimate } from '@/domain/records/Estimate';
import type { EstimateService } from '@/domain/records/EstimateService';
import { useReadingStart } from '@/ui/navigation/useReadingStart';
import { Text } from '@/ui/text/Text';
import { EstimateServicePrice } from '../fares/EstimateServicePrice';
import { ServicePhoto } from '../services/ServicePhoto';
import { EstimateTimeline } from './EstimateTimeline';

interface Props {
  estimate: Estimate | null;
  /** Empty while the estimate is being refreshed. */
  pickupSubtitle: string;
  service: EstimateService | null;
  estimateInputStore: EstimateInputStore;
}

/** The ride that the rider is about to book. */
export const EstimateServiceInfo = observer(
  ({ estimate, pickupSubtitle, service, estimateInputStore }: Props) => {
    const pickup = useReadingStart();

    return (
      <View style={styles.info}>
        {estimate && (
          <Text ref={pickup} s18 fontBold aria-hidden={!pickupSubtitle}>
            {pickupSubtitle || BLANK_LINE}
          </Text>
        )}
        <View style={styles.service}>
          <View style={styles.names}>
            <Text fontBold>{service?.serviceName}</Text>
            {!!service?.serviceDescription && (
              <Text variant="secondary">{service.serviceDescription}</Text>
            )}
          </View>
          <ServicePhoto uri={service?.serviceBrand?.photoUrl} diameter={45} />
        </View>
        {estimate && <EstimateServicePrice fareTarget={estimate} showAsButton showHorizontal />}
        {estimate && service ? (
          <View style={styles.timeline}>
            <EstimateTimeline
              estimate={estimate}
              estimateInputStore={estimateInputStore}
              service={service}
            />
          </View>
        ) : (
          <Text variant="disabled" accessible>
            {st.components.rideOptionsCard.noRidesAvailable()}
          </Text>
        )}
      </View>
    );
  },
);

/** Keeps the place, so that nothing below jumps at each refresh. */
const BLANK_LINE = '\u00a0';

const styles = StyleSheet.create({
  info: { gap: 8 },
  service: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  names: { flex: 1, gap: 2 },
  timeline: { marginTop: 12 },
});

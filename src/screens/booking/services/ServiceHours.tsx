import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnalyticsHelper } from '@/app/analytics/AnalyticsHelper';
import { EventName } from '@/app/analytics/EventName';
import type { EstimateInput } from '@/app/booking/EstimateInput';
import { st } from '@/app/texts/st';
import { withPassingTime } from '@/app/time/passingTime';
import { timeRangeToString } from '@/app/time/timeTexts';
import type { EstimateService } from '@/domain/records/EstimateService';
import { Time } from '@/domain/time/Time';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';
import { NoRideOptionsCard } from '../NoRideOptionsCard';
import {
  getNextServiceHours,
  requestedTsIsWithinNextAvailableServiceHours,
} from '../time/serviceHours';

const texts = st.components.estimatesCardNoTimes;

interface Props {
  estimatesUserInput: EstimateInput;
  estimateServices: readonly EstimateService[];
  /** There are ride options, but none of these services. */
  isBesideOptions?: boolean;
}

/** Tells when the services run again. If they run now, it tells why there are no ride options. */
export const ServiceHours = observer((props: Props) => {
  const { estimatesUserInput, estimateServices, isBesideOptions = false } = props;
  const { requestedPickupTs, requestedDropoffTs } = estimatesUserInput;
  const now = withPassingTime(Time.getNowTs);
  const ts = requestedPickupTs || requestedDropoffTs || now;
  const isOutside = !estimateServices.some((service) =>
    requestedTsIsWithinNextAvailableServiceHours(ts, service),
  );

  const isSilent = isBesideOptions && !isOutside;
  useEffect(() => {
    if (isSilent) return;
    AnalyticsHelper.track(EventName.SelectServiceError, { error: texts.outsideServiceHours() });
  }, [isOutside, isSilent]);

  if (isSilent) return null;
  if (!isOutside) {
    return (
      <NoRideOptionsCard
        title={texts.insideServiceHoursTitle()}
        errorMessage={
          ts < now ? st.components.estimatesServiceHours.info() : texts.insideServiceHours()
        }
      />
    );
  }
  return (
    <View accessible style={styles.card}>
      <Text fontBold textCenter>
        {texts.outsideServiceHoursTitle()}
      </Text>
      <Text variant="secondary" textCenter>
        {texts.outsideServiceHours()}
      </Text>
      {estimateServices.map((service) => (
        <View key={service.serviceId} style={styles.service}>
          <Text>{`${service.serviceName}: `}</Text>
          <Text>{getNextHours(service, Math.max(ts, now))}</Text>
        </View>
      ))}
    </View>
  );
});

function getNextHours(service: EstimateService, ts: number): string {
  const range = getNextServiceHours(service, ts);
  return range ? timeRangeToString(range) : st.components.rideOptionsCard.noRidesAvailable();
}

const styles = StyleSheet.create({
  card: { gap: 8, padding: 16, backgroundColor: colors.white },
  service: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' },
});

import { observer } from 'mobx-react-lite';
import { type AccessibilityRole, StyleSheet, View } from 'react-native';
import type { EstimateStore } from '@/app/booking/EstimateStore';
import { accessibilityDescription } from '@/device/accessibilityDescription';
import { textScale } from '@/device/textScale';
import type { EstimateService } from '@/domain/records/EstimateService';
import { TouchableListItemWrapper } from '@/ui/settings/TouchableListItemWrapper';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';
import { ConditionalEligibilityHelper } from '../eligibility/ConditionalEligibilityHelper';
import { EstimateServicePrice } from '../fares/EstimateServicePrice';
import { getPressInDelay } from '../RideOptionsHelpers';
import { ServicePhoto } from './ServicePhoto';
import { ServiceSubtitle } from './ServiceSubtitle';

interface Props {
  service: EstimateService;
  estimateStore: EstimateStore;
  selected: boolean;
  handleSelectedService: (service: EstimateService) => void;
  accessibilityLabel?: string;
  accessibilityHint?: string;
  accessibilityRole?: AccessibilityRole;
}

/** One service among the ride options: when it comes and what it costs, or why it can't be booked. */
export const RideOptionsCardServiceInfo = observer(
  ({
    service,
    estimateStore,
    selected,
    handleSelectedService,
    accessibilityLabel,
    accessibilityHint,
    accessibilityRole,
  }: Props) => {
    const estimate = estimateStore.getSelectedEstimate(service.serviceId);
    const canBook =
      estimate !== null && ConditionalEligibilityHelper.isEligible(estimate.conditionalEligibility);
    // Beside large texts there is no room for a price.
    const isStacked = textScale.useTextScale() > 1.2;
    const price = canBook && <EstimateServicePrice fareTarget={estimate} />;

    return (
      <TouchableListItemWrapper
        accessibilityRole={accessibilityRole}
        aria-label={accessibilityLabel}
        aria-checked={selected}
        {...accessibilityDescription({ hint: accessibilityHint })}
        disabled={!canBook}
        delayPressIn={getPressInDelay()}
        onPress={() => handleSelectedService(service)}
        testPropertiesKey={service.serviceId}
        style={[styles.row, selected && styles.selected]}
      >
        <ServicePhoto uri={service.serviceBrand?.photoUrl} diameter={52} />
        <View style={styles.texts}>
          <Text w600 variant={canBook ? 'default' : 'disabled'}>
            {service.serviceName}
          </Text>
          <ServiceSubtitle
            service={service}
            estimate={estimate}
            isLoading={!!estimateStore.loadingStore.isLoading(service.serviceId)}
            error={estimateStore.estimateErrorMap.get(service.serviceId)?.message}
          />
          {isStacked && <View style={styles.priceBelow}>{price}</View>}
        </View>
        {!isStacked && price}
      </TouchableListItemWrapper>
    );
  },
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 76,
    paddingVertical: 12,
    paddingLeft: 12,
    paddingRight: 16,
    borderLeftWidth: 4,
    borderLeftColor: 'transparent',
  },
  selected: { borderLeftColor: colors.blue50, backgroundColor: colors.blue10 },
  texts: { flex: 1, gap: 4 },
  priceBelow: { alignItems: 'flex-start' },
});

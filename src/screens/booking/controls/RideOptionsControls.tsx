import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import type { EstimateInput } from '@/app/booking/EstimateInput';
import type { EstimateInputStore } from '@/app/booking/EstimateInputStore';
import type { EstimateStore } from '@/app/booking/EstimateStore';
import { useDefaultRideOptions } from '@/app/booking/useDefaultRideOptions';
import { textScale } from '@/device/textScale';
import type { EstimateService } from '@/domain/records/EstimateService';
import { isMultimodalEnabled } from '../RideOptionsHelpers';
import { AccessibilityControl } from './AccessibilityControl';
import { PaymentControl } from './PaymentControl';
import { RidersControl } from './RidersControl';
import { ScheduleControl } from './ScheduleControl';

export interface ControlProps {
  estimateStore: EstimateStore;
  estimateInputStore: EstimateInputStore;
  estimatesUserInput: EstimateInput;
  isDisabled: boolean;
}

interface Props extends ControlProps {
  selectedService: EstimateService | null;
  isJourneySelected: boolean;
  /** Takes the place of the rider's way to pay, which can't be changed then. */
  paymentMethodTitle?: string;
}

/** Who travels, with which needs, when and how it is paid. */
export const RideOptionsControls = observer(
  ({ selectedService, isJourneySelected, paymentMethodTitle, ...control }: Props) => {
    const { estimateStore, estimateInputStore } = control;
    const { getServicesRiderTypes, getServicesAccessibilityFeatures } = useDefaultRideOptions();
    const features = getServicesAccessibilityFeatures(estimateInputStore, estimateStore);
    // A time that none of the services takes must be seen, and be taken back. Without any service the
    // time isn't what keeps them away.
    const isTimeOffered =
      estimateStore.servicesAllowScheduling ||
      isMultimodalEnabled() ||
      (!!estimateStore.estimateServices?.length &&
        estimateStore.isScheduledEstimate(control.estimatesUserInput));
    // Large texts need the whole width.
    const row = textScale.useTextScale() > 1.2 ? styles.column : styles.row;

    return (
      <View>
        <View style={row}>
          <RidersControl
            {...control}
            serviceRiderTypes={getServicesRiderTypes(estimateInputStore, estimateStore)}
          />
          {features.length > 0 && (
            <AccessibilityControl {...control} serviceAccessibilityFeatures={features} />
          )}
        </View>
        <View style={row}>
          {isTimeOffered && <ScheduleControl {...control} />}
          <PaymentControl
            {...control}
            isDisabled={control.isDisabled || !!paymentMethodTitle}
            selectedService={selectedService}
            isJourneySelected={isJourneySelected}
            paymentMethodTitle={paymentMethodTitle}
          />
        </View>
      </View>
    );
  },
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8, marginBottom: 8 },
  column: { gap: 8, marginBottom: 8 },
});

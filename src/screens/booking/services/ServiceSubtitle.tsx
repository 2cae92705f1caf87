import { FeatureFlag } from '@/app/features/FeatureFlag';
import type { ServiceEstimate } from '@/app/booking/ServiceEstimate';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { st } from '@/app/texts/st';
import { RequestIntentType } from '@/domain/enumerations/RequestIntentType';
import type { EstimateService } from '@/domain/records/EstimateService';
import { Text } from '@/ui/text/Text';
import { ConditionalEligibilityHelper } from '../eligibility/ConditionalEligibilityHelper';
import { ConditionalEligibilitySubtitle } from '../eligibility/ConditionalEligibilitySubtitle';
import {
  calculateDropoffTime,
  calculatePickupTime,
  getDropoffTimeString,
  getPickupTimeString,
} from '../time/estimateTimes';

const texts = st.components.rideOptionsCard;

interface Props {
  service: EstimateService;
  estimate: ServiceEstimate | null;
  isLoading: boolean;
  error?: string;
}

export const ServiceSubtitle = ({ service, estimate, isLoading, error }: Props) => {
  if (!estimate) {
    return isLoading ? (
      <Text variant="smSecondary">{texts.calculatingDropoff()}</Text>
    ) : (
      <Text variant="disabled">{error ?? texts.noRidesAvailable()}</Text>
    );
  }
  if (!ConditionalEligibilityHelper.isEligible(estimate.conditionalEligibility)) {
    return (
      <ConditionalEligibilitySubtitle
        serviceName={service.serviceName}
        eligibility={estimate.conditionalEligibility}
      />
    );
  }
  return <Text variant="smSecondary">{getTimeText(service, estimate)}</Text>;
};

/** Told is the end of the trip that the rider asked for. */
function getTimeText(
  { serviceShowPickupDropoffWindows }: EstimateService,
  estimate: ServiceEstimate,
): string {
  const isPickupTold =
    estimate.intentType === RequestIntentType.LeaveAt ||
    AuthenticatorHelper.hasFeatureFlag(FeatureFlag.DisplayOnlyPickupTimeInRideOptions);
  if (isPickupTold) {
    const { pickupTimeLow, pickupTimeHigh, pickupTime } = calculatePickupTime(estimate);
    return getPickupTimeString(
      pickupTimeLow,
      pickupTimeHigh,
      pickupTime,
      serviceShowPickupDropoffWindows,
    );
  }
  const { dropoffTimeLow, dropoffTimeHigh, dropoffTime } = calculateDropoffTime(estimate);
  return getDropoffTimeString(
    dropoffTimeLow,
    dropoffTimeHigh,
    dropoffTime,
    serviceShowPickupDropoffWindows,
  );
}

import { observer } from 'mobx-react-lite';
import type { EstimateStore } from '@/app/booking/EstimateStore';
import { useShownEstimate } from '@/app/booking/useShownEstimate';
import type { EstimateService } from '@/domain/records/EstimateService';
import { ConditionalEligibilityHelper } from '../eligibility/ConditionalEligibilityHelper';
import { EstimateServicePrice } from '../fares/EstimateServicePrice';
import { RideOptionRow, type RideOptionRowLabels } from './RideOptionRow';
import { ServicePhoto } from './ServicePhoto';
import { ServiceSubtitle } from './ServiceSubtitle';

interface Props extends RideOptionRowLabels {
  service: EstimateService;
  estimateStore: EstimateStore;
  selected: boolean;
  handleSelectedService: (service: EstimateService) => void;
}

/** One service among the ride options: when it comes and what it costs, or why it can't be booked. */
export const RideOptionsCardServiceInfo = observer(
  ({ service, estimateStore, selected, handleSelectedService, ...labels }: Props) => {
    const estimate = useShownEstimate(estimateStore, service.serviceId);
    const canBook =
      estimate !== null && ConditionalEligibilityHelper.isEligible(estimate.conditionalEligibility);

    return (
      <RideOptionRow
        {...labels}
        testID={service.serviceId}
        picture={<ServicePhoto uri={service.serviceBrand?.photoUrl} diameter={52} />}
        name={service.serviceName}
        subtitle={
          <ServiceSubtitle
            service={service}
            estimate={estimate}
            // A refresh of what is known already shows nowhere.
            isLoading={!estimate && !!estimateStore.loadingStore.isLoading(service.serviceId)}
            error={estimateStore.estimateErrorMap.get(service.serviceId)?.message}
          />
        }
        price={canBook && <EstimateServicePrice fareTarget={estimate} />}
        selected={selected}
        disabled={!canBook}
        onPress={() => handleSelectedService(service)}
      />
    );
  },
);

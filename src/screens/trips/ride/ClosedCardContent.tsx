import { observer } from 'mobx-react-lite';
import { ServiceStore } from '@/app/services/ServiceStore';
import { RequestStatus } from '@/domain/enumerations/RequestStatus';
import type { Request } from '@/domain/records/Request';
import type { Vehicle } from '@/domain/records/Vehicle';
import { DriverInfo } from './DriverInfo';
import { VehicleInfo } from './VehicleInfo';

interface Props {
  request: Request;
  vehicle: Vehicle | null;
}

/** Whom or what to look out for. */
export const ClosedCardContent = observer(({ request, vehicle }: Props) => {
  const isOver = request.status === RequestStatus.Completed;
  if (isOver || !request.dropoffEta || !request.dropoffEtaLatest) return null;

  const service = ServiceStore.servicesMap.get(request.serviceId);
  return service?.showDriverProfileToRiders || request.isExternallyDispatched ? (
    <DriverInfo request={request} vehicle={vehicle} />
  ) : (
    <VehicleInfo request={request} vehicle={vehicle} />
  );
});

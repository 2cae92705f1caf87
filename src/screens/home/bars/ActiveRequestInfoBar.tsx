import { observer } from 'mobx-react-lite';
import { RequestHelper } from '@/app/rides/RequestHelper';
import { st } from '@/app/texts/st';
import { withPassingTime } from '@/app/time/passingTime';
import { RequestStatus } from '@/domain/enumerations/RequestStatus';
import type { Request } from '@/domain/records/Request';
import { TripInfoBar } from './TripInfoBar';

interface Props {
  request: Request;
  handleNavigateTrip: () => void;
  disabled?: boolean;
}

export const ActiveRequestInfoBar = observer(
  ({ request, handleNavigateTrip, disabled = false }: Props) => (
    <TripInfoBar
      text={withPassingTime(() => getStatusText(request))}
      disabled={disabled}
      onPress={handleNavigateTrip}
      testID="activeRequestInfoBar"
    />
  ),
);

const texts = st.components.requestCard;

function getStatusText(request: Request): string {
  switch (request.status) {
    case RequestStatus.Accepted:
      return RequestHelper.getAcceptedStatusText(request);
    case RequestStatus.Arriving:
      return texts.driverArriving();
    case RequestStatus.InProgress:
      return RequestHelper.getInProgressStatusText(request);
    case RequestStatus.Processing:
    case RequestStatus.ServiceDisruption:
      return texts.loading();
    default:
      return texts.onYourWay();
  }
}

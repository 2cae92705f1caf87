/*
 * Shows where a request stands as the text of a bar, and reports a press to its owner. The status
 * picks a function from a table, which turns the request into the text.
 */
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
      text={withPassingTime(() => STATUS_TEXTS[request.status](request))}
      disabled={disabled}
      onPress={handleNavigateTrip}
      testID="activeRequestInfoBar"
    />
  ),
);

const texts = st.components.requestCard;

/**
 * The Record type demands an entry for each status, so a new one without a text doesn't compile.
 * Only Accepted and InProgress work with the request itself. The component above reads the table
 * when it renders, after the module has loaded.
 */
const STATUS_TEXTS: Record<RequestStatus, (request: Request) => string> = {
  [RequestStatus.Processing]: () => texts.loading(),
  [RequestStatus.NoDriversAvailable]: () => texts.onYourWay(),
  [RequestStatus.ServiceDisruption]: () => texts.loading(),
  [RequestStatus.Accepted]: RequestHelper.getAcceptedStatusText,
  [RequestStatus.Arriving]: () => texts.driverArriving(),
  [RequestStatus.InProgress]: RequestHelper.getInProgressStatusText,
  [RequestStatus.Cancelled]: () => texts.onYourWay(),
  [RequestStatus.Completed]: () => texts.onYourWay(),
};

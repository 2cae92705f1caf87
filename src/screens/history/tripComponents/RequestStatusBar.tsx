import { observer } from 'mobx-react-lite';
import type { ComponentProps } from 'react';
import { st } from '@/app/texts/st';
import { RequestStatus } from '@/domain/enumerations/RequestStatus';
import type { Request } from '@/domain/records/Request';
import { DateTime } from '@/domain/time/DateTime';
import { Time } from '@/domain/time/Time';
import { colors } from '@/ui/theme/colors';
import { GenericStatusBar } from './GenericStatusBar';
import { isWithinPollingThreshold } from './isWithinPollingThreshold';

/** Why a ride doesn't take place, or when there is more to tell. Most rides need no such bar. */
export const RequestStatusBar = observer(({ request }: { request: Request }) => {
  const bar = BARS[request.status];
  return bar && <GenericStatusBar {...bar.look} text={bar.getText(request)} />;
});

type Look = Omit<ComponentProps<typeof GenericStatusBar>, 'text'>;
const WARNING: Look = {
  icon: ['fas', 'exclamation-triangle'],
  color: colors.red70,
  backgroundColor: colors.red10,
};
const INFORMATION: Look = {
  icon: ['fas', 'info-circle'],
  color: colors.blue70,
  backgroundColor: colors.blue10,
};

const texts = st.request;

const BARS: Record<RequestStatus, { look: Look; getText: (request: Request) => string } | null> = {
  [RequestStatus.Processing]: { look: INFORMATION, getText: describeSearch },
  [RequestStatus.NoDriversAvailable]: { look: WARNING, getText: () => texts.noDriversAvailable() },
  [RequestStatus.ServiceDisruption]: null,
  [RequestStatus.Accepted]: null,
  [RequestStatus.Arriving]: null,
  [RequestStatus.InProgress]: null,
  [RequestStatus.Cancelled]: { look: WARNING, getText: () => texts.rideCancelled() },
  [RequestStatus.Completed]: null,
};

function describeSearch({ matchCutoffTs, requestedPickupTs }: Request): string {
  const now = Time.getNowTs();
  const cutoffTs = matchCutoffTs ?? now;
  return isWithinPollingThreshold(cutoffTs, now)
    ? texts.moreDetailsWithinCutoff({ relativeTime: describeSpan(now, cutoffTs) })
    : texts.moreDetailsBeforePickup({ relativeTime: describeSpan(cutoffTs, requestedPickupTs) });
}

/** In words: "2 minutes", "an hour". */
const describeSpan = (fromTs: number, toTs: number): string =>
  DateTime.unix(toTs).from(DateTime.unix(fromTs), true);

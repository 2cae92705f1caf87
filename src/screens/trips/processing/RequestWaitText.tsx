import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { st } from '@/app/texts/st';
import type { Request } from '@/domain/records/Request';
import { NavigationScreenTitle } from '@/ui/navigation/NavigationScreenTitle';
import { computeWaitInfo } from './computeWaitInfo';

const TICK_MS = 1000;
const texts = st.request.processingWait;

/** Says how long the rider waits for a vehicle to be found, second by second. */
export const RequestWaitText = observer(({ request }: { request: Request }) => {
  const { matchCutoffTs } = request;
  const [title, setTitle] = useState(() => getTitle(matchCutoffTs));

  useEffect(() => {
    const timer = setInterval(() => setTitle(getTitle(matchCutoffTs)), TICK_MS);
    return () => clearInterval(timer);
  }, [matchCutoffTs]);

  // The countdown stands at the end: in some languages that is on a second line.
  return (
    <NavigationScreenTitle
      title={title}
      variant="lgScreenTitle"
      align="left"
      nopad
      numberOfLines={2}
    />
  );
});

function getTitle(matchCutoffTs: number | null): string | undefined {
  if (!matchCutoffTs) return undefined;
  const { timeText, showTimer } = computeWaitInfo(matchCutoffTs);
  return showTimer
    ? texts.findingARide({ timer: timeText })
    : texts.moreDetailsAtFuture({ futureTime: timeText });
}

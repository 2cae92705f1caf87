import { handleSilently } from '@/app/errors/handleSilently';
import { useAction } from './useAction';

/** One press at a time may wait for an answer before it leads on; none does once its screen is gone. */
export function usePendingPress() {
  const { runningWith, run } = useAction(
    (_key: string, findWay: () => Promise<() => void>) => findWay(),
    { onDone: (leadOn) => leadOn(), onFailure: handleSilently },
  );

  const leadOnWith = <Answer>(
    key: string,
    ask: () => Promise<Answer>,
    leadOn: (answer: Answer) => void,
  ): Promise<void> =>
    run(key, async () => {
      const answer = await ask();
      return () => leadOn(answer);
    });

  return { pendingKey: runningWith?.[0] ?? null, leadOnWith };
}

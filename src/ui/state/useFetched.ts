import { useEffect, useState } from 'react';
import { LatestRiderCall } from '@/app/signin/LatestRiderCall';

export interface Fetched<Answer> {
  /** The newest answer; it stays while the next one is on its way, and when that one fails. */
  answer?: Answer;
  isLoading: boolean;
  /** Why the newest call failed. */
  error?: unknown;
  /** The rider tries again after a failure, which shows until that is over. */
  isRetrying: boolean;
  refresh: () => Promise<void>;
}

/**
 * What a screen reads when it opens, again whenever `refresh` is called and, for those who give one,
 * whenever the occasion changes.
 */
export function useFetched<Answer>(
  fetch: () => Promise<Answer>,
  occasion?: unknown,
): Fetched<Answer> {
  const [{ isBusy, answer, error }, setOutcome] = useState<Outcome<Answer>>({ isBusy: true });

  const [{ latest, refresh }] = useState(() => {
    const latest = new LatestRiderCall();
    const refresh = async () => {
      const isWanted = latest.begin();
      setOutcome((before) => ({ ...before, isBusy: true }));
      try {
        const answer = await fetch();
        if (isWanted()) setOutcome({ isBusy: false, answer });
      } catch (error) {
        if (isWanted()) setOutcome(({ answer }) => ({ isBusy: false, answer, error }));
      }
    };
    return { latest, refresh };
  });

  useEffect(() => {
    void refresh();
    return () => latest.cancel();
  }, [latest, refresh, occasion]);

  return { answer, error, refresh, isLoading: isBusy && !error, isRetrying: isBusy && !!error };
}

interface Outcome<Answer> {
  isBusy: boolean;
  answer?: Answer;
  error?: unknown;
}

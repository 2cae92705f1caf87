import { useEffect, useState } from 'react';
import { LatestRiderCall } from '@/app/signin/LatestRiderCall';

interface Fetched<Answer> {
  /** The newest answer; it stays while the next one is on its way, and when that one fails. */
  answer?: Answer;
  isLoading: boolean;
  /** Why the newest call failed. */
  error?: unknown;
}

/**
 * What a screen reads when it opens, again whenever `refresh` is called and, for those who give one,
 * whenever the occasion changes.
 */
export function useFetched<Answer>(fetch: () => Promise<Answer>, occasion?: unknown) {
  const [fetched, setFetched] = useState<Fetched<Answer>>({ isLoading: true });

  const [{ latest, refresh }] = useState(() => {
    const latest = new LatestRiderCall();
    const refresh = async () => {
      const isWanted = latest.begin();
      setFetched(({ answer }) => ({ answer, isLoading: true }));
      try {
        const answer = await fetch();
        if (isWanted()) setFetched({ answer, isLoading: false });
      } catch (error) {
        if (isWanted()) setFetched(({ answer }) => ({ answer, isLoading: false, error }));
      }
    };
    return { latest, refresh };
  });

  useEffect(() => {
    void refresh();
    return () => latest.cancel();
  }, [latest, refresh, occasion]);

  return { ...fetched, refresh };
}

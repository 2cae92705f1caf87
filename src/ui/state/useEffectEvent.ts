import { useCallback, useInsertionEffect, useRef } from 'react';

/**
 * Gives effects a function that sees the newest properties without being a reason to run again. It
 * stands in for React's own, which keeps the first drawing's in memoised components, and so in every
 * observer (React 19.2.3).
 */
export function useEffectEvent<Args extends unknown[], Result>(
  callback: (...args: Args) => Result,
): (...args: Args) => Result {
  const latest = useRef(callback);
  useInsertionEffect(() => {
    latest.current = callback;
  });
  return useCallback((...args: Args) => latest.current(...args), []);
}

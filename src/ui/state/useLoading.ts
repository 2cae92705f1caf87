import { useState } from 'react';

type RunWithLoading<Key extends string> = (key: Key, operation: unknown) => Promise<void>;

/**
 * Named busy flags in a component's own state. The operation handles its failures itself: one that
 * fails reaches the caller and leaves the flag set.
 */
export function useLoading<Key extends string>(
  initialFlags: Record<Key, boolean>,
): [Record<Key, boolean>, RunWithLoading<Key>] {
  const [flags, setFlags] = useState(initialFlags);

  const runWithLoading: RunWithLoading<Key> = async (key, operation) => {
    setFlags((current) => ({ ...current, [key]: true }));
    await operation;
    setFlags((current) => ({ ...current, [key]: false }));
  };

  return [flags, runWithLoading];
}

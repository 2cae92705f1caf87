import { useEffect, useRef, useState } from 'react';
import { handleActionError } from '@/app/errors/handleActionError';

interface Ends<Answer> {
  /** Leads on from the answer. It isn't called once the screen is gone. */
  onDone?: (answer: Answer) => unknown;
  /** Tells the rider what went wrong, wherever they are by then. */
  onFailure?: (error: unknown) => unknown;
}

/**
 * What a button does that takes a while. Until it has ended, failure and all, further presses do
 * nothing, also those that come before the button shows that it is busy.
 */
export function useAction<Args extends unknown[], Answer>(
  action: (...args: Args) => Promise<Answer>,
  { onDone, onFailure = handleActionError }: Ends<Answer> = {},
) {
  /** What the action that runs was called with. */
  const [runningWith, setRunningWith] = useState<Args | null>(null);
  const hasBegun = useRef(false);
  const isShown = useRef(false);

  useEffect(() => {
    isShown.current = true;
    return () => {
      isShown.current = false;
    };
  }, []);

  const run = async (...args: Args): Promise<void> => {
    if (hasBegun.current) return;
    hasBegun.current = true;
    setRunningWith(args);
    try {
      const answer = await action(...args);
      if (isShown.current) await onDone?.(answer);
    } catch (error) {
      await onFailure(error);
    } finally {
      hasBegun.current = false;
      setRunningWith(null);
    }
  };

  return { isRunning: runningWith !== null, runningWith, run };
}

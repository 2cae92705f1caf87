import { useEffect, useState } from 'react';
import { handleAuthError } from '@/app/errors/handleAuthError';
import { toMilliseconds } from '@/domain/time/units';
import type { GlyphName } from '@/ui/icons/GlyphName';
import { useAction } from '@/ui/state/useAction';
import { ResendVerificationButton } from './ResendVerificationButton';

interface Props {
  handleResend: () => Promise<unknown>;
  /** Seconds between two codes. */
  interval: number;
  linkText: string;
  inactiveText: string;
  icon: GlyphName;
  activateInitially?: boolean;
}

/** Asks for another code, once in a while. */
export const ResendCodeButton = ({
  handleResend,
  interval,
  linkText,
  inactiveText,
  icon,
  activateInitially = false,
}: Props) => {
  // Measured by the clock: no timer runs while the rider looks for the code in another app.
  const [activeAtMs, setActiveAtMs] = useState(() =>
    activateInitially ? 0 : Date.now() + toMilliseconds(interval),
  );
  const [remaining, setRemaining] = useState(activateInitially ? 0 : interval);

  const waitFor = (seconds: number) => {
    setActiveAtMs(Date.now() + toMilliseconds(seconds));
    setRemaining(seconds);
  };

  useEffect(() => {
    if (remaining === 0) return undefined;
    const timer = setTimeout(
      () => setRemaining(Math.max(0, Math.round((activeAtMs - Date.now()) / 1000))),
      1000,
    );
    return () => clearTimeout(timer);
  }, [activeAtMs, remaining]);

  const { run } = useAction(
    async () => {
      waitFor(interval);
      await handleResend();
    },
    {
      onFailure: (error) => {
        waitFor(0);
        handleAuthError(error);
      },
    },
  );

  return (
    <ResendVerificationButton
      onClick={run}
      linkText={remaining === 0 ? linkText : undefined}
      inactiveText={`${inactiveText}${remaining}s`}
      icon={icon}
    />
  );
};

import { type PropsWithChildren, useRef } from 'react';
import { Pressable } from 'react-native';

type Props = PropsWithChildren<{ handleNavigateDeveloperMenu: () => void }>;

const QUICK_MS = 300;
/** The first tap and the opening one don't count. */
const TAPS_BEFORE = 10;

/** Opens the developer menu on the 12th quick tap, and shows nothing of it. */
export const DeveloperMenuTouchable = ({ handleNavigateDeveloperMenu, children }: Props) => {
  const run = useRef({ count: 0, lastTapMs: 0 });

  const handleTap = () => {
    const now = Date.now();
    const { count, lastTapMs } = run.current;
    const isQuick = now - lastTapMs <= QUICK_MS;
    run.current = { count: isQuick ? count + 1 : 0, lastTapMs: now };
    if (isQuick && count >= TAPS_BEFORE) handleNavigateDeveloperMenu();
  };

  return (
    <Pressable accessible={false} tabIndex={-1} onPress={handleTap}>
      {children}
    </Pressable>
  );
};

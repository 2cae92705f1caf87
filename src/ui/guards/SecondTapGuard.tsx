import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { View, type ViewProps } from 'react-native';
import { SECOND_TAP_MS } from '@/app/SECOND_TAP_MS';
import { openAlert } from '@/device/openAlert';

/** Most second taps have come by then, and few that mean the screen beneath. */
const MOST_SECOND_TAPS_MS = 400;

/**
 * The frame of a screen, which takes no touches until the rider has been back on it for a moment, from a
 * screen or an alert above. Its buttons lie where theirs lay: a second tap on "back" would take along what
 * was typed here, and one on "Cancel" may sign the rider out.
 */
export const SecondTapGuard = ({ pointerEvents = 'auto', ...props }: ViewProps) => {
  const isFocused = useIsFocused();
  const [takesTouches, setTakesTouches] = useState(isFocused);

  useEffect(() => {
    if (!isFocused) return;
    let timer: ReturnType<typeof setTimeout>;
    const waitFor = (ms: number) => {
      clearTimeout(timer);
      timer = setTimeout(() => setTakesTouches(true), ms);
    };
    waitFor(MOST_SECOND_TAPS_MS);
    const stopListening = openAlert.onAnswered(() => {
      setTakesTouches(false);
      waitFor(SECOND_TAP_MS);
    });
    return () => {
      stopListening();
      clearTimeout(timer);
      setTakesTouches(false);
    };
  }, [isFocused]);

  return (
    <View
      {...props}
      // Android would else build the whole screen anew each time that it takes touches again.
      collapsable={false}
      pointerEvents={takesTouches ? pointerEvents : 'none'}
    />
  );
};

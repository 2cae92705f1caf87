import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { View, type ViewProps } from 'react-native';

/** Most second taps of a hand that taps twice have come by then, and few that mean the screen beneath. */
const SECOND_TAP_MS = 400;

/**
 * The frame of a screen, which takes no touches until the rider has been back on it for a moment. Its buttons
 * lie where those of the screen above lay, and a second tap on "back" would take along what was typed here.
 */
export const SecondTapGuard = ({ pointerEvents = 'auto', ...props }: ViewProps) => {
  const isFocused = useIsFocused();
  const [takesTouches, setTakesTouches] = useState(isFocused);

  useEffect(() => {
    if (!isFocused) return;
    const timer = setTimeout(() => setTakesTouches(true), SECOND_TAP_MS);
    return () => {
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

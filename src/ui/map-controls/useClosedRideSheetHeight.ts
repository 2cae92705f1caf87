import { useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { textScale } from '@/device/textScale';

/** What status, walk, driver and vehicle take at the normal text size. */
const HEIGHT_AT_A_GLANCE = 212;

/**
 * How much of the map the closed sheet of a ride covers: a quarter of the screen. Where riders couldn't
 * read there when, where and with whom they go, it is as much as that takes, and the map stays in sight.
 */
export function useClosedRideSheetHeight(): number {
  const { height } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const needed = HEIGHT_AT_A_GLANCE * Math.max(1, textScale.useTextScale()) + bottom;
  return Math.max(0.25 * height, Math.min((2 / 3) * height, needed));
}

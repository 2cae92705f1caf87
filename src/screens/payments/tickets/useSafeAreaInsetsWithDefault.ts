import { type EdgeInsets, useSafeAreaInsets } from 'react-native-safe-area-context';

/** What to keep clear at each side: what the phone needs, and at least the given. */
export function useSafeAreaInsetsWithDefault({
  top = 0,
  right = 0,
  bottom = 0,
  left = 0,
}: Partial<EdgeInsets>): EdgeInsets {
  const insets = useSafeAreaInsets();
  return {
    top: Math.max(insets.top, top),
    right: Math.max(insets.right, right),
    bottom: Math.max(insets.bottom, bottom),
    left: Math.max(insets.left, left),
  };
}

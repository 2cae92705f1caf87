import type { EventArg, NavigationAction } from '@react-navigation/native';
import { type DependencyList, useEffect } from 'react';

type RemovalEvent = EventArg<'beforeRemove', true, { action: NavigationAction }>;
interface ScreenNavigation {
  addListener?: (type: 'beforeRemove', listener: (event: RemovalEvent) => void) => () => void;
}

/** How a screen's own code leaves it. What else removes a screen is the back button or a gesture. */
const OWN_MOVES = ['NAVIGATE', 'REPLACE', 'RESET', 'POP'];

/** Keeps the back button from leaving a screen while `shouldPrevent` says so. */
export function useNavigationPreventBackButton(
  shouldPrevent: () => boolean,
  navigation: ScreenNavigation | undefined,
  dependencies: DependencyList,
): void {
  useEffect(
    () =>
      navigation?.addListener?.('beforeRemove', (event) => {
        if (!OWN_MOVES.includes(event.data.action.type) && shouldPrevent()) event.preventDefault();
      }),
    // eslint-disable-next-line react-hooks/exhaustive-deps -- The caller knows what its answer depends on.
    [navigation, ...dependencies],
  );
}

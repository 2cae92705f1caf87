import { createAtom, when } from 'mobx';
import { HomePath } from './HomePath';
import { Pathname } from './Pathname';
import { RootNavigation } from './RootNavigation';
import { ScreenName } from './ScreenName';

const { navigationRef } = RootNavigation;

let stopListening = () => {};
const openScreens = createAtom(
  'openScreens',
  () => {
    stopListening = navigationRef.addListener('state', () => openScreens.reportChanged());
  },
  () => stopListening(),
);

/**
 * Whether the rider is at home and does nothing else there. Only then are they told of a failed refresh:
 * over another screen it would read as if their own action had failed, such as a booking.
 */
export function isHomeFree(): boolean {
  const top = navigationRef.getRootState()?.routes.at(-1);
  return (!top || top.name === ScreenName.RootHome) && HomePath.current === Pathname.Home;
}

/**
 * For what opens by itself: waits until the rider has left what they are doing, be it a screen over
 * home or a trip they look for. Of several that wait, one opens, and the others wait for its end.
 * What isn't wanted yet waits as well. The answer ends the wait.
 */
export const whenHomeIsFree = (open: () => void, isWanted = () => true): (() => void) =>
  when(() => {
    if (!isWanted()) return false;
    openScreens.reportObserved();
    return isHomeFree();
  }, open);

import type { ComponentType } from 'react';
import type { ScreenName } from '@/app/navigation/ScreenName';
import { focusTrapWrapper } from '@/ui/navigation/focusTrapWrapper';
import { getOptions } from '@/ui/theme/screenOptions';
import type { ScreenOptions, StackScreen } from './ScreenStack';

type Frame = Omit<Parameters<typeof focusTrapWrapper>[0], 'Screen'>;
interface Settings extends Frame {
  /** Loads the screen when it is first opened. */
  load: () => ComponentType;
  options?: ScreenOptions;
}

/** A screen under the app's own header; without a title it has none. */
export const framed = <Name extends ScreenName>(
  name: Name,
  { load, options = getOptions, ...frame }: Settings,
): StackScreen<Name> => ({
  name,
  options,
  getComponent: once(() => focusTrapWrapper({ ...frame, Screen: load() })),
});

/** The navigator asks at every drawing, and must always get the same component. */
const once = <T>(make: () => T): (() => T) => {
  let made: T | undefined;
  return () => (made ??= make());
};

import type { PropsWithChildren } from 'react';

type Props = PropsWithChildren<{
  unmountTrap?: boolean;
  initialFocus?: string;
  fallbackFocus?: string;
}>;

/** Keeps the keyboard's focus inside its content on the web form; a phone needs nothing of it. */
export const FocusTrapWrapper = ({ children }: Props) => children;

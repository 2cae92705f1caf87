import { createMemoryHistory } from '@remix-run/router';
import { type PropsWithChildren, useState, useSyncExternalStore } from 'react';
import { type MemoryRouterProps, Router } from 'react-router';
import { StableNavigateContextProvider } from './StableNavigateContext';

type Props = PropsWithChildren<Pick<MemoryRouterProps, 'initialEntries' | 'initialIndex'>>;

/**
 * Keeps where the rider is in the home hub, for all that shows it or leads on. The next screen is drawn in the
 * same step as all else that has changed. Otherwise the one before it would take presses meanwhile, and a second
 * "Request Ride" books, and charges, a second ride.
 */
export const HomeRouter = ({ children, ...entries }: Props) => {
  // Only with `v5Compat` does it tell its listener of steps forward.
  const [history] = useState(() => createMemoryHistory({ ...entries, v5Compat: true }));
  const location = useSyncExternalStore(history.listen, () => history.location);
  return (
    <Router location={location} navigationType={history.action} navigator={history}>
      <StableNavigateContextProvider>{children}</StableNavigateContextProvider>
    </Router>
  );
};

import type { PropsWithChildren } from 'react';
import { MemoryRouter, type MemoryRouterProps } from 'react-router';
import { StableNavigateContextProvider } from './StableNavigateContext';

type Props = PropsWithChildren<Pick<MemoryRouterProps, 'initialEntries' | 'initialIndex'>>;

/** Keeps where the rider is in the home hub, for all that shows it or leads on. */
export const HomeRouter = ({ children, ...entries }: Props) => (
  <MemoryRouter {...entries} future={FUTURE}>
    <StableNavigateContextProvider>{children}</StableNavigateContextProvider>
  </MemoryRouter>
);

const FUTURE = { v7_startTransition: true, v7_relativeSplatPath: true };

import { createContext, type PropsWithChildren, type RefObject, useEffect, useRef } from 'react';
import { type NavigateFunction, useLocation, useNavigate } from 'react-router';
import { HomePath } from './HomePath';

/**
 * The in-home router's navigate function as it was first given. The router makes a new one at
 * every change of path, and everything that reads it would redraw.
 */
export const StableNavigateContext = createContext<RefObject<NavigateFunction> | null>(null);

export const StableNavigateContextProvider = ({ children }: PropsWithChildren) => {
  const navigate = useRef(useNavigate());
  const { pathname } = useLocation();

  useEffect(() => {
    HomePath.navigate = navigate.current;
    return () => {
      HomePath.navigate = null;
    };
  }, []);

  useEffect(() => {
    HomePath.current = pathname;
  }, [pathname]);

  return (
    <StableNavigateContext.Provider value={navigate}>{children}</StableNavigateContext.Provider>
  );
};

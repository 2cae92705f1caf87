import { createContext, type PropsWithChildren, type RefObject, useRef } from 'react';
import { type NavigateFunction, useNavigate } from 'react-router';

/**
 * The in-home router's navigate function as it was first given. The router makes a new one at
 * every change of path, and everything that reads it would redraw.
 */
export const StableNavigateContext = createContext<RefObject<NavigateFunction> | null>(null);

export const StableNavigateContextProvider = ({ children }: PropsWithChildren) => {
  const navigate = useRef(useNavigate());
  return (
    <StableNavigateContext.Provider value={navigate}>{children}</StableNavigateContext.Provider>
  );
};

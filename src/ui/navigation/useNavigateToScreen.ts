import { useCallback, useContext } from 'react';
import { type NavigateOptions, useLocation } from 'react-router';
import { AnalyticsHelper } from '@/app/analytics/AnalyticsHelper';
import { captureError } from '@/app/errors/captureError';
import { StableNavigateContext } from '@/app/navigation/StableNavigateContext';

/** A path, or a number of steps through the history: -1 goes back. */
type NavigateToScreen = (target: string | number, options?: NavigateOptions) => void;

/** Moves the home hub's in-memory router. */
export function useNavigateToScreen(): NavigateToScreen {
  const navigate = useContext(StableNavigateContext)?.current;
  if (!navigate) throw new Error('StableNavigate context is not initialized');
  const { pathname } = useLocation();

  return useCallback(
    (target, options = {}) => {
      AnalyticsHelper.setScreen(pathname).catch(captureError);
      if (typeof target === 'number') navigate(target);
      else navigate(target, options);
    },
    [navigate, pathname],
  );
}

import { useLocation, useNavigationType } from 'react-router';

/** Whether the rider has come back to this screen of the hub from a later one. */
export function useIsReturning(): boolean {
  const { key } = useLocation();
  return useNavigationType() === 'POP' && key !== STARTING_LOCATION;
}

/** The key that the router gives the location it starts with, and no other. */
export const STARTING_LOCATION = 'default';

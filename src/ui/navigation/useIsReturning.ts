import { useLocation, useNavigationType } from 'react-router';

/** Whether the rider has come back to this screen of the hub from a later one. */
export function useIsReturning(): boolean {
  const { key } = useLocation();
  return useNavigationType() === 'POP' && key !== FIRST_ENTRY;
}
const FIRST_ENTRY = 'default';

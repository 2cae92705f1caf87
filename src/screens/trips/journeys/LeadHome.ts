import { useEffect } from 'react';
import { Pathname } from '@/app/navigation/Pathname';
import { useNavigateToScreen } from '@/ui/navigation/useNavigateToScreen';

/** Draws nothing: there is nothing to show here any more. */
export const LeadHome = () => {
  const navigateToScreen = useNavigateToScreen();
  useEffect(() => navigateToScreen(Pathname.Home, { replace: true }), [navigateToScreen]);
  return null;
};

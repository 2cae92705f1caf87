import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

/**
 * Goes back from this screen, for what another screen above it has done. Once the rider has left this
 * one, they stay where they are.
 */
export function useClose(): () => void {
  const { goBack } = useNavigation();
  const isOpen = useRef(false);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);

  return () => {
    if (isOpen.current) goBack();
  };
}

import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

/**
 * Goes back from this screen, for what another screen above it has done. Once the rider has left this
 * one, they stay where they are.
 */
export function useClose(): () => void {
  const navigation = useNavigation();
  // A screen that slides away is still mounted, and would take the one below it along.
  const isLeft = useRef(false);
  useEffect(
    () =>
      navigation.addListener('beforeRemove', () => {
        isLeft.current = true;
      }),
    [navigation],
  );

  return () => {
    if (!isLeft.current) navigation.goBack();
  };
}

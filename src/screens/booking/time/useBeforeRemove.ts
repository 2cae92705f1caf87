import { useNavigation } from '@react-navigation/native';
import { type DependencyList, useEffect } from 'react';

/** Runs when the stack is about to take the screen away, whatever the reason. */
export function useBeforeRemove(callback: () => void, dependencies: DependencyList): void {
  const navigation = useNavigation();
  useEffect(
    () => navigation.addListener('beforeRemove', callback),
    // eslint-disable-next-line react-hooks/exhaustive-deps -- The caller knows what its callback depends on.
    [navigation, ...dependencies],
  );
}

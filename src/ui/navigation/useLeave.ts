import { useNavigation } from '@react-navigation/native';

/**
 * Goes back one screen, for what ends on its own: a rider who has left the screen meanwhile, or has
 * opened another one above it, stays where they are.
 */
export function useLeave(): () => void {
  const navigation = useNavigation();
  return () => {
    if (navigation.isFocused()) navigation.goBack();
  };
}

import { useNavigation } from '@react-navigation/native';

/**
 * Goes back one screen, for what ends on its own, and for buttons that hands tap twice: a rider who has
 * left the screen meanwhile, or has opened another one above it, stays where they are.
 */
export function useLeave(): () => void {
  const navigation = useNavigation();
  return () => {
    if (navigation.isFocused()) navigation.goBack();
  };
}

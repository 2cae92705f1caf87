import { useNavigation } from '@react-navigation/native';
import { showConfirmation } from './showConfirmation';

/** Confirms what the rider did, and goes back one screen unless they have gone themselves. */
export function useConfirmAndLeave(): (text: string) => Promise<void> {
  const navigation = useNavigation();
  return async (text) => {
    await showConfirmation({ text });
    if (navigation.isFocused()) navigation.goBack();
  };
}

import { useActionSheet as useSheet } from '@expo/react-native-action-sheet';
import type { UseActionSheet } from './actionSheet.types';

/** The phone's list of actions to choose from. */
export const useActionSheet: UseActionSheet = useSheet;

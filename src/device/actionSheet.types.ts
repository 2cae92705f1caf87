import type { ActionSheetOptions, ActionSheetProps } from '@expo/react-native-action-sheet';

export type UseActionSheet = () => Pick<ActionSheetProps, 'showActionSheetWithOptions'>;
export type { ActionSheetOptions };

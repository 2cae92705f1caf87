import { useActionSheet as useSheet } from '@expo/react-native-action-sheet';
import type { UseActionSheet } from './actionSheet.types';
import { backButton } from './backButton';
import { textScale } from './textScale';

export const useActionSheet: UseActionSheet = () => {
  const { showActionSheetWithOptions } = useSheet();
  const textStyle = textScale.scaleText({ fontSize: 16 }, 2) as object;

  return {
    showActionSheetWithOptions: (options, onChosen) => {
      // The sheet closes by itself at the back button, which must not leave the screen under it.
      const release = backButton.subscribe(() => true);
      showActionSheetWithOptions({ textStyle, titleTextStyle: textStyle, ...options }, (index) => {
        release();
        return onChosen(index);
      });
    },
  };
};

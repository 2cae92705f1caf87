import { useNavigation } from '@react-navigation/native';
import { ScreenName } from '@/app/navigation/ScreenName';
import type { AddPaymentMethodParams } from '../adding/AddPaymentMethod';

export interface PickerNavigation {
  handleDismiss: () => void;
  handleNavigateAddPaymentMethod: (params: AddPaymentMethodParams) => void;
}

/** Where the pickers of payment methods lead. */
export function usePickerNavigation(): PickerNavigation {
  const navigation = useNavigation();
  return {
    handleDismiss: () => {
      // The rider may have left before their choice was taken over.
      if (navigation.isFocused()) navigation.goBack();
    },
    handleNavigateAddPaymentMethod: (params) =>
      navigation.navigate(ScreenName.GroupAddPaymentMethod, {
        screen: ScreenName.AddPaymentMethod,
        params,
      }),
  };
}

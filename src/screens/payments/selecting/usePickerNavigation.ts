import { useNavigation } from '@react-navigation/native';
import { ScreenName } from '@/app/navigation/ScreenName';
import { useLeave } from '@/ui/navigation/useLeave';
import type { AddPaymentMethodParams } from '../adding/AddPaymentMethod';

export interface PickerNavigation {
  handleDismiss: () => void;
  handleNavigateAddPaymentMethod: (params: AddPaymentMethodParams) => void;
}

/** Where the pickers of payment methods lead. */
export function usePickerNavigation(): PickerNavigation {
  const navigation = useNavigation();
  return {
    handleDismiss: useLeave(),
    handleNavigateAddPaymentMethod: (params) =>
      navigation.navigate(ScreenName.GroupAddPaymentMethod, {
        screen: ScreenName.AddPaymentMethod,
        params,
      }),
  };
}

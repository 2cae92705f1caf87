import { StackActions, useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { handleActionError } from '@/app/errors/handleActionError';
import type { NoParams } from '@/app/navigation/NoParams';
import { ScreenName } from '@/app/navigation/ScreenName';
import { st } from '@/app/texts/st';
import type { TicketConfig } from '@/domain/records/TicketConfig';
import { showConfirmation } from '@/ui/confirmation/showConfirmation';
import { useNavigationPreventBackButton } from '@/ui/guards/useNavigationPreventBackButton';
import { buyTickets } from './buyTickets';
import { showPurchaseFailure } from './showPurchaseFailure';
import type { TicketFormFields } from './TicketFormFields';
import { TicketPurchaseViewComponent } from './TicketPurchaseViewComponent';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.BuyTickets]: NoParams;
    }
  }
}

/** Puts an order of tickets together and buys it. */
export const TicketPurchaseView = () => {
  const navigation = useNavigation();
  const [isBuying, setIsBuying] = useState(false);
  const hasBegun = useRef(false);

  // Who left earlier would find a list without the new tickets.
  useNavigationPreventBackButton(() => isBuying, navigation, [isBuying]);

  const buy = async (configuration: TicketConfig, order: TicketFormFields, methodId: string) => {
    // A second press may come before the button shows that it is busy.
    if (hasBegun.current) return;
    hasBegun.current = true;
    setIsBuying(true);
    try {
      const { boughtCount, error } = await buyTickets(configuration, order, methodId);
      if (error) showPurchaseFailure(error, boughtCount);
      else await showConfirmation({ text: st.common.success() });
      // The list shows what was bought, also when it weren't all.
      navigation.dispatch(StackActions.pop());
    } catch (error) {
      // Nothing was bought: the order waits for another try.
      handleActionError(error);
      hasBegun.current = false;
      setIsBuying(false);
    }
  };

  return (
    <TicketPurchaseViewComponent
      isBuying={isBuying}
      onPay={(...order) => void buy(...order)}
      handleNavigateSelectPaymentMethod={(params) =>
        navigation.navigate(ScreenName.SelectRiderPaymentMethod, params)
      }
    />
  );
};

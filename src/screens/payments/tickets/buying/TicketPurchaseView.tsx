import { StackActions, useNavigation } from '@react-navigation/native';
import type { NoParams } from '@/app/navigation/NoParams';
import { ScreenName } from '@/app/navigation/ScreenName';
import { st } from '@/app/texts/st';
import type { TicketConfig } from '@/domain/records/TicketConfig';
import { showConfirmation } from '@/ui/confirmation/showConfirmation';
import { useNavigationPreventBackButton } from '@/ui/guards/useNavigationPreventBackButton';
import { useAction } from '@/ui/state/useAction';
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

  // It fails only when nothing was bought: the order then waits for another try.
  const { isRunning: isBuying, run: buy } = useAction(
    async (configuration: TicketConfig, order: TicketFormFields, methodId: string) => {
      const { boughtCount, error } = await buyTickets(configuration, order, methodId);
      if (error) showPurchaseFailure(error, boughtCount);
      else await showConfirmation({ text: st.common.success() });
      // The list shows what was bought, also when it wasn't all of them.
      navigation.dispatch(StackActions.pop());
    },
  );

  // Whoever left earlier would find a list without the new tickets.
  useNavigationPreventBackButton(() => isBuying, navigation, [isBuying]);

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

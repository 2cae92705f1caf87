import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useCallback } from 'react';
import { handleActionError } from '@/app/errors/handleActionError';
import type { NoParams } from '@/app/navigation/NoParams';
import { ScreenName } from '@/app/navigation/ScreenName';
import { activateTicket } from '@/app/requests/tickets';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import type { TicketInstance } from '@/domain/records/TicketInstance';
import { startTicket } from './getTicketExpiration';
import { TicketListView } from './TicketListView';
import { TicketStore } from './TicketStore';
import { useFetchTickets } from './useFetchTickets';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.ViewTickets]: NoParams;
    }
  }
}

/** The rider's tickets, fetched anew whenever the screen comes to the front. */
export const TicketList = observer(() => {
  const navigation = useNavigation();
  const { ticketInstances, isLoading, hasFailed, fetchTickets, cancel } = useFetchTickets();
  useFocusEffect(
    useCallback(() => {
      void fetchTickets();
      return cancel;
    }, [fetchTickets, cancel]),
  );

  const activate = async (inactiveTicket: TicketInstance) => {
    cancel();
    try {
      const ticketInstance = await activateTicket(startTicket(inactiveTicket));
      // The rider may come back to a list that can't be read anew.
      TicketStore.replace(ticketInstance);
      if (navigation.isFocused()) {
        navigation.navigate(ScreenName.ViewActivatedTicket, { ticketInstance });
      }
    } catch (error) {
      handleActionError(error);
      // The ticket's time may run although no answer came.
      void fetchTickets();
    }
  };

  return (
    <TicketListView
      imageUrl={AuthenticatorHelper.getOrganization().logoUrl}
      ticketInstances={ticketInstances}
      isLoading={isLoading}
      hasFailed={hasFailed}
      onRetry={fetchTickets}
      onActivate={activate}
      handleNavigateBuyTicket={() => navigation.navigate(ScreenName.BuyTickets)}
      handleNavigateTicketActivatedView={(params) =>
        navigation.navigate(ScreenName.ViewActivatedTicket, params)
      }
    />
  );
});

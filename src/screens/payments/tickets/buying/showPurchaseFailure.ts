import { handleActionError } from '@/app/errors/handleActionError';
import { handleSilently } from '@/app/errors/handleSilently';
import { isSignInRefused } from '@/app/errors/isSignInRefused';
import { isUnanswered } from '@/app/errors/isUnanswered';
import { readFailure, readServerError } from '@/app/errors/readFailure';
import { showFailure } from '@/app/errors/showFailure';
import { UncertainOutcomeError } from '@/app/errors/UncertainOutcomeError';
import { st } from '@/app/texts/st';

/** Tells why an order of tickets ended early, and how many of them the rider has all the same. */
export function showPurchaseFailure(error: unknown, boughtCount: number): void {
  // Then nobody knows the number, or nobody is signed in any more.
  if (error instanceof UncertainOutcomeError || isSignInRefused(readFailure(error))) {
    handleActionError(error);
    return;
  }

  handleSilently(error);
  const reason = isUnanswered(error) ? st.errors.networkError() : readServerError(error).message;
  const bought = st.screens.buyTickets.ticketsBought({ count: boughtCount });
  showFailure(
    st.helpers.errorHelpers.generalAlertTitle(),
    [reason, bought].filter(Boolean).join('\n\n'),
  );
}

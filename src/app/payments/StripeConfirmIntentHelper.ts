import { RootNavigation } from '@/app/navigation/RootNavigation';

export class StripeConfirmIntentHelper {
  /** Lets the rider confirm a payment with their bank; fails when that didn't happen. */
  async confirmIntent(
    stripePublicKey: string,
    clientSecret: string,
    stripeAccountId?: string | null,
  ): Promise<void> {
    const isConfirmed = await new Promise<boolean>((onConfirmComplete) => {
      const isOpened = RootNavigation.handleNavigateConfirmStripePayment({
        stripePublicKey,
        clientSecret,
        stripeAccountId,
        onConfirmComplete,
      });
      if (!isOpened) onConfirmComplete(false);
    });
    if (!isConfirmed) throw new Error('Failed to confirm stripe payment');
  }
}

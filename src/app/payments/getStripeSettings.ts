import type { StripeClientSafe } from '@/domain/records/StripeConfiguration';
import { isStripeClientSafeV2 } from '@/domain/rules/stripeConfiguration';

/** The card provider's own code starts with these: a key, and the account it acts for. */
export function getStripeSettings(configuration: StripeClientSafe | null): {
  publishableKey: string | null;
  accountId: string | null;
} {
  if (!configuration) return { publishableKey: null, accountId: null };

  const isConnected = isStripeClientSafeV2(configuration);
  const { yarvoPublishableApiKey, publishableApiKey, customerAccountId } = configuration;
  return {
    publishableKey: (isConnected ? yarvoPublishableApiKey : publishableApiKey) ?? null,
    accountId: (isConnected && customerAccountId) || null,
  };
}

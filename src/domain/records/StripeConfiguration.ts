import type { StripeConnectionType } from '@/domain/enumerations/StripeConnectionType';
import type { StripeMode } from '@/domain/enumerations/StripeMode';
import type { StripePaymentMethodType } from '@/domain/enumerations/StripePaymentMethodType';

export type StripeConfiguration = {
  clientSafe?: StripeClientSafe;
  /** Never leaves the server. */
  clientUnsafe?: { secretApiKey?: string | null };
};

/** The part of an organisation's Stripe settings that clients may read. */
export type StripeClientSafe = {
  connectionType?: StripeConnectionType;
  publishableApiKey?: string | null;
  yarvoPublishableApiKey?: string | null;
  yarvoClientId?: string | null;
  /** The organisation's account, connected to the platform's own. */
  customerAccountId?: string | null;
  mode?: StripeMode | null;
  /** Missing: cards alone. */
  enabledMethods?: StripePaymentMethodType[] | null;
};

import { st } from '@/app/texts/st';
import { UncertainOutcomeError } from './UncertainOutcomeError';

/** For a payment of which not even a look at what the platform holds can tell whether it was made. */
export const toUncertainCharge = (cause: unknown): UncertainOutcomeError =>
  new UncertainOutcomeError(
    st.payments.paymentErrorTitle(),
    st.payments.paymentErrorChargeUnknown(),
    cause,
  );

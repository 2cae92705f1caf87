import { PaymentMethodTypeStore } from '@/app/payments/PaymentMethodTypeStore';
import { PaymentMethodTypeConfigType } from '@/domain/enumerations/PaymentMethodTypeConfigType';

export const isPaidWithTicket = ({
  paymentMethodTypeId,
}: {
  paymentMethodTypeId?: string | null;
}): boolean =>
  !!paymentMethodTypeId &&
  PaymentMethodTypeStore.getPaymentMethodType(paymentMethodTypeId)?.configType ===
    PaymentMethodTypeConfigType.Ticket;

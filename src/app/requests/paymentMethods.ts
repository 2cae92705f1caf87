/*
 * Reads and changes what the rider can pay with. The three changes go through `sendChange`: when
 * sending fails with an unknown outcome, or with status 404 or 409, the second callback reads the
 * platform again to see whether the change holds there after all. For adding and deleting that
 * look goes through `listPaymentMethods`, for the default through the rider's own record.
 */
import { pathSegment } from '@/api-client/agent/pathSegment';
import { demandRecord } from '@/app/answers/demandRecord';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { PaymentMethodStatus } from '@/domain/enumerations/PaymentMethodStatus';
import { PaymentMethodTypeStatus } from '@/domain/enumerations/PaymentMethodTypeStatus';
import { Resources } from '@/domain/enumerations/Resources';
import type { PaymentMethod } from '@/domain/records/PaymentMethod';
import type { PaymentMethodType } from '@/domain/records/PaymentMethodType';
import type { Rider } from '@/domain/records/Rider';
import { getReadingApi } from './getApi';
import { LegacyApiClient } from './LegacyApiClient';
import { listAll } from './listAll';
import { saveRider } from './saveRider';
import { sendChange } from './sendChange';
import { WebViewHelper } from './WebViewHelper';

/** All that the rider can pay with. */
export async function listPaymentMethods(): Promise<PaymentMethod[]> {
  const query = { status: PaymentMethodStatus.Valid };
  // `listAll` answers undefined when there is no token, a page can't be reached or the rider signs
  // out meanwhile. This rejects then, instead of passing for an empty list, which
  // `deletePaymentMethod` would take as proof that the method is gone.
  return demandRecord(await listAll<PaymentMethod>(Resources.PaymentMethods, query), 'data').data;
}

/** The organisation's ways to pay that this app may offer, oldest first. */
export async function listPaymentMethodTypes(): Promise<PaymentMethodType[]> {
  const query = {
    status: PaymentMethodTypeStatus.Active,
    availableToInterface: WebViewHelper.getCreatedInterface(),
  };
  return (await getReadingApi().paymentMethodTypes.list(query, true)).data;
}

/** Adds a transit card as a payment method. */
export const postKavelo = (kaveloId: string): Promise<Pick<PaymentMethod, 'id'>> =>
  sendChange(
    async () => {
      const token = AuthenticatorHelper.getUserOrgToken();
      const path = 'connectedAccounts/kavelo';
      // After a 409, as when an earlier try added the card unheard, the look below finds the
      // method by its `externalId` and answers that one, so the caller still gets an `id`.
      const answer = await LegacyApiClient.post<{ id: string }>(token, path, { kaveloId });
      return demandRecord(answer?.body);
    },
    async () => (await listPaymentMethods()).find(({ externalId }) => externalId === kaveloId),
  );

/**
 * Resolves with the platform's answer, or with true when the look no longer finds the id. If the
 * method is still listed, the look gives false and the first error is thrown.
 */
export const deletePaymentMethod = (id: string): Promise<unknown> =>
  sendChange<unknown>(
    async () => {
      const token = AuthenticatorHelper.getUserOrgToken();
      const path = `${Resources.PaymentMethods}/${pathSegment(id)}`;
      // Demands the answer itself by its `status`, not its body as the other two changes do.
      return demandRecord(await LegacyApiClient.delete(token, path), 'status');
    },
    async () => !(await listPaymentMethods()).some((method) => method.id === id),
  );

/** Null stands for the organisation's default way to pay. False when the rider has signed out. */
export const setDefaultPaymentMethod = (defaultPaymentMethodId: string | null): Promise<boolean> =>
  saveRider({ defaultPaymentMethodId }, (change) =>
    sendChange(
      async () => {
        const token = AuthenticatorHelper.getUserOrgToken();
        const answer = await LegacyApiClient.patch<Rider>(token, 'users/me/rider', change);
        return demandRecord(answer?.body);
      },
      async () => {
        const rider = await getReadingApi().users.getMeRider();
        // A record without the field counts as null. After a lost answer to a reset, undefined
        // becomes null, equals the null asked for, and the rider goes back to `saveRider` as the
        // result.
        return (rider.defaultPaymentMethodId ?? null) === defaultPaymentMethodId ? rider : null;
      },
    ),
  );

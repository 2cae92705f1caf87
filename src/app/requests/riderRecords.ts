import { readFailure } from '@/app/errors/readFailure';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { CreatedInterface } from '@/domain/enumerations/CreatedInterface';
import { OrderDirection } from '@/domain/enumerations/OrderDirection';
import { Resources } from '@/domain/enumerations/Resources';
import type { Announcement } from '@/domain/records/Announcement';
import type { PromoAllocation } from '@/domain/records/PromoAllocation';
import type { UserFleetAgreement } from '@/domain/records/UserFleetAgreement';
import { getReadingApi, getWritingApi } from './getApi';
import { LegacyApiClient } from './LegacyApiClient';
import { listAll } from './listAll';
import { sendChange } from './sendChange';

type Token = string | null | undefined;

export const getOnboarding = async () => getReadingApi().riderOnboardingFlow.list({});

/** What the organisation announces at a place, or everywhere when there is no position. */
export const getActiveAnnouncements = (
  token: Token,
  latitude: number | null,
  longitude: number | null,
) =>
  LegacyApiClient.get<{ announcements: Announcement[] }>(
    token,
    `${Resources.Announcements}/active`,
    { latitude, longitude },
  );

/** Ends the rider's account with the organisation, for good. */
export const deleteRider = (): Promise<boolean> =>
  sendChange(
    async () => {
      await getWritingApi().users.deleteMeRider();
      return true;
    },
    // With the account the platform gives up its sign-in.
    async () =>
      getReadingApi()
        .users.getMeRider()
        .then(
          () => null,
          (error: unknown) => readFailure(error).status === 401 || null,
        ),
  );

/** Every promotion that the rider ever got, soonest to expire first. */
export const listPromos = () =>
  listAll<PromoAllocation>(Resources.PromoAllocations, {
    orderBy: 'expiryTs',
    orderDirection: OrderDirection.Ascending,
  });

export const redeemPromos = (token: Token, userId: string, code: string) =>
  LegacyApiClient.post<PromoAllocation>(token, Resources.PromoAllocations, { userId, code });

/** Whether the rider rides with a company that drives for the organisation. */
export async function answerFleetAgreement(fleetId: string, agreed: boolean): Promise<void> {
  const { userOrgToken, userId } = AuthenticatorHelper;
  if (!userOrgToken || !userId) return;

  const createdInterface = CreatedInterface.Rider;
  await getWritingApi().userFleetAgreements.post({ createdInterface, agreed, fleetId, userId });
}

/** What the rider has answered so far to companies that drive for the organisation, oldest first. */
export async function listFleetAgreements(): Promise<UserFleetAgreement[]> {
  const userId = AuthenticatorHelper.userId ?? undefined;
  return (await getReadingApi().userFleetAgreements.list({ userId }, true)).data;
}

/** Takes back the rider's consent. Tells when the platform holds it no more. */
export const endFleetAgreement = (fleetId: string): Promise<boolean> =>
  sendChange(
    async () => {
      await answerFleetAgreement(fleetId, false);
      return true;
    },
    async () => {
      const agreements = await listFleetAgreements();
      return !agreements.some(({ agreed, fleetStub }) => agreed && fleetStub.id === fleetId);
    },
  );

export const setStripeToken = ({ token, stripeToken }: { token: Token; stripeToken: string }) =>
  LegacyApiClient.post(token, 'connectedAccounts/stripe/token', { token: stripeToken });

/** What the card provider's payment sheet needs. */
export async function getStripeSetupIntent(paymentMethodTypes: string[] | undefined) {
  const { userId } = AuthenticatorHelper;
  if (!userId) throw new Error('User ID is not available');
  if (!paymentMethodTypes?.length) throw new Error('Missing payment method types');
  return getWritingApi().connectedAccounts.postStripeSetupIntent({ userId, paymentMethodTypes });
}

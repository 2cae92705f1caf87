import { pathSegment } from '@/api-client/agent/pathSegment';
import { readFailure } from '@/app/errors/readFailure';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { CreatedInterface } from '@/domain/enumerations/CreatedInterface';
import { Resources } from '@/domain/enumerations/Resources';
import type { Announcement } from '@/domain/records/Announcement';
import type { GroupMembership } from '@/domain/records/GroupMembership';
import type { PromoAllocation } from '@/domain/records/PromoAllocation';
import { getReadingApi, getWritingApi } from './getApi';
import { LegacyApiClient } from './LegacyApiClient';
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

export const joinGroupWithSecretCode = ({
  token,
  secretCode,
}: {
  token: Token;
  secretCode: string;
}) => LegacyApiClient.post<GroupMembership>(token, 'users/me/rider/group', { secretCode });

/** The `id` is the group's. */
export const deleteGroupMembership = async ({ token, id }: { token: Token; id: string }) =>
  LegacyApiClient.delete(token, `users/me/rider/group/${pathSegment(id)}`);

export const redeemPromos = (token: Token, userId: string, code: string) =>
  LegacyApiClient.post<PromoAllocation>(token, Resources.PromoAllocations, { userId, code });

/** Whether the rider rides with a company that drives for the organisation. */
export async function answerFleetAgreement(fleetId: string, agreed: boolean): Promise<void> {
  const { userOrgToken, userId } = AuthenticatorHelper;
  if (!userOrgToken || !userId) return;

  const createdInterface = CreatedInterface.Rider;
  await getWritingApi().userFleetAgreements.post({ createdInterface, agreed, fleetId, userId });
}

/** Adds a transit card as a payment method. */
export const postKavelo = (token: Token, kaveloId: string) =>
  LegacyApiClient.post<{ id: string }>(token, 'connectedAccounts/kavelo', { kaveloId });

export const setStripeToken = ({ token, stripeToken }: { token: Token; stripeToken: string }) =>
  LegacyApiClient.post(token, 'connectedAccounts/stripe/token', { token: stripeToken });

/** What the card provider's payment sheet needs. */
export async function getStripeSetupIntent(paymentMethodTypes: string[] | undefined) {
  const { userId } = AuthenticatorHelper;
  if (!userId) throw new Error('User ID is not available');
  if (!paymentMethodTypes?.length) throw new Error('Missing payment method types');
  return getWritingApi().connectedAccounts.postStripeSetupIntent({ userId, paymentMethodTypes });
}

import { pathSegment } from '@/api-client/agent/pathSegment';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import type { PaymentReference } from '@/app/payments/PaymentFlowHelper';
import { FarePassAllocationStatus } from '@/domain/enumerations/FarePassAllocationStatus';
import { FarePassStatus } from '@/domain/enumerations/FarePassStatus';
import { OrderDirection } from '@/domain/enumerations/OrderDirection';
import { Resources } from '@/domain/enumerations/Resources';
import type { Charge } from '@/domain/records/Charge';
import type { FarePass } from '@/domain/records/FarePass';
import type { FarePassAllocation } from '@/domain/records/FarePassAllocation';
import { getWritingApi } from './getApi';
import { LegacyApiClient } from './LegacyApiClient';
import { PagedDataHelper } from './PagedDataHelper';
import { WebViewHelper } from './WebViewHelper';

/** The passes on sale, cheapest first. */
export const listFarePasses = (): Promise<FarePass[]> =>
  PagedDataHelper.getDataWithPagination(Resources.FarePasses, {
    orderBy: 'cost',
    orderDirection: OrderDirection.Ascending,
    status: FarePassStatus.Launched,
  });

/** What the rider holds, or ever held. */
export const listFarePassAllocations = async (
  status?: FarePassAllocationStatus,
): Promise<FarePassAllocation[]> =>
  PagedDataHelper.getDataWithPagination(Resources.FarePassAllocations, {
    ...(status && { status }),
    userId: AuthenticatorHelper.getUser().id,
  });

export const createFarePassAllocation = async (
  farePassId: string,
  reference: PaymentReference,
): Promise<FarePassAllocation> =>
  getWritingApi().farePassAllocations.post({
    farePassId,
    userId: AuthenticatorHelper.getUser().id,
    createdInterface: WebViewHelper.getCreatedInterface(),
    ...reference,
  });

/** What a pass was paid with. Nothing when the platform can't be reached. */
export async function findPassCharge(chargeId: string): Promise<Charge | undefined> {
  const path = `${Resources.Charges}/${pathSegment(chargeId)}`;
  const answer = await LegacyApiClient.get<Charge>(AuthenticatorHelper.getUserOrgToken(), path);
  return answer?.body;
}

import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { Resources } from '@/domain/enumerations/Resources';
import type { ReviewTag } from '@/domain/enumerations/ReviewTag';
import { LegacyApiClient } from './LegacyApiClient';
import { getRequest } from './rides';
import { sendChange } from './sendChange';

interface Review {
  requestId: string;
  reviewerId: string;
  comment: string | null;
  rating: 1 | 0;
  tags: ReviewTag[];
}

/** Rides of which a review was sent, whatever came of it. */
const tried = new Set<string>();

/** Sends a review, unless an earlier try got through without an answer. */
export async function createReview(review: Review): Promise<void> {
  const { requestId } = review;
  // The platform gives no reviews back, but it stops asking for one.
  const isMade = async () => (await getRequest(requestId)).shouldRiderReview === false;
  if (tried.has(requestId) && (await isMade())) return;

  const token = AuthenticatorHelper.getUserOrgToken();
  tried.add(requestId);
  await sendChange(async () => {
    await LegacyApiClient.post(token, `${Resources.Reviews}/`, review, true);
    return true;
  }, isMade);
}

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

export async function createReview(review: Review): Promise<void> {
  const token = AuthenticatorHelper.getUserOrgToken();
  await sendChange(
    async () => {
      await LegacyApiClient.post(token, `${Resources.Reviews}/`, review, true);
      return true;
    },
    // The platform gives no reviews back, but it stops asking for one.
    async () => (await getRequest(review.requestId)).shouldRiderReview === false,
  );
}

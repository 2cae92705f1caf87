import type { Charge } from '@/domain/records/Charge';
import { getReadingApi, getWritingApi } from './getApi';

/** Takes the money before the action that it pays for. An unanswered charge can't be looked up. */
export async function createCharge(
  wish: Pick<Charge, 'amount' | 'currency' | 'paymentMethodId'>,
): Promise<Charge> {
  const charge = await getWritingApi().charges.post(wish);
  if (charge.id) return charge;
  // An answer that holds no charge counts as lost.
  throw Object.assign(new Error('The answer holds no charge'), { request: {} });
}

export const getCharge = async (chargeId: string): Promise<Charge> =>
  getReadingApi().charges.get(chargeId);

import type { Charge } from '@/domain/records/Charge';
import { getReadingApi, getWritingApi } from './getApi';

/** Takes the money before the action that it pays for. An unanswered charge can't be looked up. */
export const createCharge = async (
  wish: Pick<Charge, 'amount' | 'currency' | 'paymentMethodId'>,
): Promise<Charge> => getWritingApi().charges.post(wish);

export const getCharge = async (chargeId: string): Promise<Charge> =>
  getReadingApi().charges.get(chargeId);

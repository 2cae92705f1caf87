import { demandRecord } from '@/app/answers/demandRecord';
import type { Charge } from '@/domain/records/Charge';
import { getReadingApi, getWritingApi } from './getApi';

/** Takes the money before the action that it pays for. An unanswered charge can't be looked up. */
export const createCharge = async (
  wish: Pick<Charge, 'amount' | 'currency' | 'paymentMethodId'>,
): Promise<Charge> => demandRecord(await getWritingApi().charges.post(wish));

/** Without its status, a charge would pass for one that wasn't paid, and be taken again. */
export const getCharge = async (chargeId: string): Promise<Charge> =>
  demandRecord(await getReadingApi().charges.get(chargeId), 'status');

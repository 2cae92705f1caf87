import { type Check, recordWith } from '@/app/persistence/storedFields';

/**
 * The answer, if it has the member without which it is worth nothing, or passes a check for several.
 * Any other counts as no answer: stored, it would take the place of a good record.
 */
export function demandRecord<T extends object>(
  answer: T | null | undefined,
  needed: string | Check = 'id',
): T {
  const isWhole = typeof needed === 'string' ? recordWith({ [needed]: Boolean }) : needed;
  if (answer && isWhole(answer)) return answer;
  throw Object.assign(new Error('The answer lacks what it was asked for'), { request: {} });
}

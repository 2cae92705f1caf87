/**
 * The answer, if it has the member without which it is worth nothing. Any other counts as no answer:
 * stored, it would take the place of a good record.
 */
export function demandRecord<T extends object>(answer: T | null | undefined, member = 'id'): T {
  if (answer && (answer as Record<string, unknown>)[member]) return answer;
  throw Object.assign(new Error(`The answer has no "${member}"`), { request: {} });
}

import { readFailure } from '@/app/errors/readFailure';
import { isOutcomeUnknown } from './isOutcomeUnknown';

/**
 * Sends a change whose answer may get lost although the platform made it. Then `look` tells what the
 * platform holds: the result of the change, or nothing.
 */
export async function sendChange<Result>(
  send: () => Promise<Result>,
  look: () => Promise<Result | null | undefined>,
): Promise<Result> {
  try {
    return await send();
  } catch (error) {
    if (!mayBeMade(error)) throw error;
    const result = await look().catch((failure: unknown) => {
      // Nobody knows what an earlier try did, so a refusal must not be told as if it had done nothing.
      throw isOutcomeUnknown(failure) ? failure : error;
    });
    if (!result) throw error;
    return result;
  }
}

/** Refused for what it finds (gone already, given already), it may have been made by an earlier try. */
const mayBeMade = (error: unknown): boolean =>
  isOutcomeUnknown(error) || [404, 409].includes(readFailure(error).status ?? 0);

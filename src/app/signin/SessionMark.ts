const MARK = 'isFromCurrentSession';

/**
 * Marks the failure of a call with a way to tell whether the token that it sent is still the current
 * one, so that a refused old token signs nobody out.
 */
export function markFailure(error: unknown, isCurrent: () => boolean): void {
  if (typeof error === 'object' && error !== null) Object.assign(error, { [MARK]: isCurrent });
}

/**
 * Asked when the failure is dealt with: of two refusals that arrive together, the first ends the
 * session. A failure without a mark counts as one of the current session.
 */
export const isFromCurrentSession = (error: unknown): boolean =>
  (error as { [MARK]?: () => boolean } | null)?.[MARK]?.() ?? true;

import type { BaseClient } from '@/api-client/client/BaseClient';

const MARK = 'isFromCurrentSession';

/**
 * Marks each failure of the client with a way to tell whether the token it sent is still the
 * current one, so that a refused old token signs nobody out.
 */
export function markFailures(client: BaseClient, isCurrent: () => boolean): void {
  client.agent.interceptors.response.use(undefined, (error: unknown) => {
    markFailure(error, isCurrent);
    return Promise.reject(error);
  });
}

export function markFailure(error: unknown, isCurrent: () => boolean): void {
  if (typeof error === 'object' && error !== null) Object.assign(error, { [MARK]: isCurrent });
}

/**
 * Asked when the failure is dealt with: of two refusals that arrive together, the first ends the
 * session. A failure without a mark counts as one of the current session.
 */
export const isFromCurrentSession = (error: unknown): boolean =>
  (error as { [MARK]?: () => boolean } | null)?.[MARK]?.() ?? true;

import { BadArgumentsError } from '@/domain/errors/BadArgumentsError';

/** An id or a caller's text as one segment of a path, whatever it holds. */
export const pathSegment = (text: string): string => {
  // These would address another path: encoding doesn't change them.
  if (!text || text === '.' || text === '..')
    throw new BadArgumentsError('An identifier is missing', { identifier: text });
  return encodeURIComponent(text);
};

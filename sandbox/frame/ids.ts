import { createHash, randomUUID } from 'node:crypto';

export const newId = (): string => randomUUID();

/** The same identifier at each start, so that a stored sign-in and a test's constants stay good. */
export function fixedId(name: string): string {
  const hex = createHash('sha256').update(name).digest('hex');
  const variant = '89ab'[parseInt(hex.charAt(16), 16) % 4];
  return [
    hex.slice(0, 8),
    hex.slice(8, 12),
    `4${hex.slice(13, 16)}`,
    `${variant}${hex.slice(17, 20)}`,
    hex.slice(20, 32),
  ].join('-');
}

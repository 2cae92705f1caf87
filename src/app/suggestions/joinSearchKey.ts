export const joinSearchKey = (...parts: (string | null | undefined)[]): string =>
  parts.filter(Boolean).join(' ');

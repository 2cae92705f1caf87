export const LogLevel = {
  Error: 'error',
  Warn: 'warn',
  Info: 'info',
  Trace: 'trace',
} as const;
export type LogLevel = (typeof LogLevel)[keyof typeof LogLevel];

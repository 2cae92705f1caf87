export const getDeviceLocale = (): string | null => navigator.language || null;

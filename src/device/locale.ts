import { getLocales } from 'expo-localization';

/** The device's first locale as it reports it, such as "nb-NO". */
export const getDeviceLocale = (): string | null => getLocales()[0]?.languageTag ?? null;

type Page = { APP_CONFIG?: { API_HOST?: string } };

/** The platform's stand-in, which also plays third parties. The page that serves the app names it. */
export const getPlatformHost = (): string => (globalThis as Page).APP_CONFIG?.API_HOST ?? '';

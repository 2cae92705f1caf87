import { RE_CAPTCHA_TOKEN_HEADER } from '@/domain/constants/RE_CAPTCHA_TOKEN_HEADER';

/** Options of a call that may prove a human behind it. */
export const reCaptchaHeader = (token?: string): { headers?: Record<string, string> } =>
  token ? { headers: { [RE_CAPTCHA_TOKEN_HEADER]: token } } : {};

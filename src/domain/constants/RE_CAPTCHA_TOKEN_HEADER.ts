/**
 * Names the HTTP header meant for a reCAPTCHA token.
 */
export const RE_CAPTCHA_TOKEN_HEADER = 'x-yarvo-recaptcha-token';

// The word that stands for the host, agreed with whoever makes the links.
const HOST = 'https://rider';

/** What a link from outside may ask of the app. */
export const DeepLinkAction = {
  Estimate: `${HOST}/estimate`,
  Login: `${HOST}/login`,
} as const;
export type DeepLinkAction = (typeof DeepLinkAction)[keyof typeof DeepLinkAction];

/** The company behind the app and the platform. */
export const MAKER = {
  name: 'Yarvo',
  /** Of its employees' e-mail addresses too. */
  domain: 'yarvo.example',
  webSite: 'https://www.yarvo.example',
} as const;

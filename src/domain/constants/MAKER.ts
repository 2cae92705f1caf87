/** The company behind the app and the platform. */
export const MAKER = {
  name: 'Yarvo',
  /** Also the domain of its employees' e-mail addresses. */
  domain: 'yarvo.example',
  webSite: 'https://www.yarvo.example',
} as const;

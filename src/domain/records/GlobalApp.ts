/** The app as the global host knows it, whichever organisation the rider has chosen. */
export type GlobalApp = {
  id: string;
  name: string;
  linkedOrganizations: LinkedOrganization[];
  terms?: Terms;
};

export type LinkedOrganization = Terms & {
  id: string;
  name: string;
  /** Origin without path or trailing slash; every later call of the organisation goes there. */
  apiHost: string;
  /** Offers a phone call beside the text message. */
  enableCallForVerificationCode: boolean;
};

/** Either may be empty. */
export type Terms = { termsOfUseUrl: string; privacyPolicyUrl: string };

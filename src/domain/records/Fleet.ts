export type Fleet = {
  id: string;
  name: string;
  logoUrl: string | null;
  termsUrl: string | null;
  supportUrl: string | null;
  /** The rider is asked before the first booking, and again some time after a refusal. */
  agreementRequired: boolean;
};

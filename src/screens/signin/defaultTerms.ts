import { MAKER } from '@/domain/constants/MAKER';

const YARVO_TERMS_OF_USE = `${MAKER.webSite}/terms-of-use`;
const YARVO_PRIVACY_POLICY = `${MAKER.webSite}/privacy-policy`;

/** Hold where an app or an organisation names none of its own. */
export const defaultTerms = {
  termsOfUseUrl: YARVO_TERMS_OF_USE,
  privacyPolicyUrl: YARVO_PRIVACY_POLICY,
};

import { MAKER } from '@/domain/constants/MAKER';

const YARVO_TERMS_OF_USE = `${MAKER.webSite}/terms-of-use`;
const YARVO_PRIVACY_POLICY = `${MAKER.webSite}/privacy-policy`;

/** The terms for apps and organisations that name none of their own. */
export const defaultTerms = {
  termsOfUseUrl: YARVO_TERMS_OF_USE,
  privacyPolicyUrl: YARVO_PRIVACY_POLICY,
};

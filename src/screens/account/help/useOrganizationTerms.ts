import { getOrganizationTerms } from '@/app/requests/publicRecords';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { useFetched } from '@/ui/state/useFetched';

/** Where the organisation's terms of use and privacy policy stand on the web. */
export const useOrganizationTerms = () =>
  useFetched(async () => getOrganizationTerms(AuthenticatorHelper.getOrganization().id));

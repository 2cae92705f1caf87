import type { NoParams } from '@/app/navigation/NoParams';
import type { ScreenName } from '@/app/navigation/ScreenName';
import { getRiderCases } from '@/app/requests/cases';
import { useFetched } from '@/ui/state/useFetched';
import { CasesView } from './CasesView';
import { getCaseRows } from './getCaseRows';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.Cases]: NoParams;
    }
  }
}

/** What the rider has asked the organisation for, and how far it is. */
export const Cases = () => <CasesView cases={useFetched(fetchData)} />;

const fetchData = async () => getCaseRows(await getRiderCases());

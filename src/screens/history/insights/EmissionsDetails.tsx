import { useRoute } from '@react-navigation/native';
import type { RouteOf } from '@/app/navigation/RouteOf';
import type { ScreenName } from '@/app/navigation/ScreenName';
import type { Insights } from '@/domain/records/Insights';
import { EmissionsDetailsView } from './EmissionsDetailsView';

export interface EmissionsDetailsParams {
  /** Ones that tell of a saving. */
  requestInsights: Insights;
  /** In metres. */
  travelDistance: number;
}
declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.EmissionsDetails]: EmissionsDetailsParams;
    }
  }
}

/** What a shared ride spared the air. */
export const EmissionsDetails = () => (
  <EmissionsDetailsView {...useRoute<RouteOf<typeof ScreenName.EmissionsDetails>>().params} />
);

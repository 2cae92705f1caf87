import { useRoute } from '@react-navigation/native';
import type { RouteOf } from '@/app/navigation/RouteOf';
import { ScreenName } from '@/app/navigation/ScreenName';
import type { FareTarget } from '@/domain/rules/FareSemantics';
import { DiscountDetailsView } from './DiscountDetailsView';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.DiscountDetails]: FareTarget;
    }
  }
}

/** Explains a fare that was reduced. */
export const DiscountDetails = () => (
  <DiscountDetailsView {...useRoute<RouteOf<typeof ScreenName.DiscountDetails>>().params} />
);

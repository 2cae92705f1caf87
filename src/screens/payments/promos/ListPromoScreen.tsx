import { useNavigation } from '@react-navigation/native';
import type { NoParams } from '@/app/navigation/NoParams';
import { ScreenName } from '@/app/navigation/ScreenName';
import { PromoStore } from '@/app/payments/PromoStore';
import { useFetched } from '@/ui/state/useFetched';
import { ListPromoScreenView } from './ListPromoScreenView';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.ListPromo]: NoParams;
    }
  }
}

/** The promotions that the rider can still use. */
export const ListPromoScreen = () => {
  const navigation = useNavigation();
  const { answer: hasCome, refresh } = useFetched(PromoStore.getPromos);

  return (
    <ListPromoScreenView
      hasFailed={hasCome === false}
      handleRetry={refresh}
      handleNavigateAddPromo={() => navigation.navigate(ScreenName.AddPromo)}
    />
  );
};

import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import type { NoParams } from '@/app/navigation/NoParams';
import { ScreenName } from '@/app/navigation/ScreenName';
import { PromoStore } from '@/app/payments/PromoStore';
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
  const [hasFailed, setHasFailed] = useState(false);

  const refresh = () => PromoStore.getPromos().then((hasCome) => setHasFailed(!hasCome));
  useEffect(() => {
    void refresh();
  }, []);

  return (
    <ListPromoScreenView
      hasFailed={hasFailed}
      handleRetry={refresh}
      handleNavigateAddPromo={() => navigation.navigate(ScreenName.AddPromo)}
    />
  );
};

import { useNavigation, useRoute } from '@react-navigation/native';
import type { FavoriteScreenStateType } from '@/app/navigation/FavoriteScreenStateType';
import type { RouteOf } from '@/app/navigation/RouteOf';
import { RootNavigation } from '@/app/navigation/RootNavigation';
import { ScreenName } from '@/app/navigation/ScreenName';
import type { FavoriteLocationType } from '@/domain/enumerations/FavoriteLocationType';
import { EditFavoriteScreenView } from './EditFavoriteScreenView';

/** A stored favourite, or the place that the rider has just chosen for a new one. */
export type EditFavoriteParams =
  | { state: typeof FavoriteScreenStateType.Edit; favoriteId: string }
  | {
      state: typeof FavoriteScreenStateType.New;
      type?: FavoriteLocationType;
      longitude: number;
      latitude: number;
      address: string;
    };

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.EditFavoriteScreen]: EditFavoriteParams;
    }
  }
}

export const EditFavoriteScreen = () => {
  const navigation = useNavigation();
  const { params } = useRoute<RouteOf<typeof ScreenName.EditFavoriteScreen>>();

  const handleDismiss = () => {
    if (!navigation.isFocused()) return;
    navigation.goBack();
    // A new favourite began on the screen that set its place, which may still lie beneath.
    const { navigationRef } = RootNavigation;
    const isPlaceBeneath = navigationRef.getCurrentRoute()?.name === ScreenName.SetFavoriteLocation;
    if (isPlaceBeneath) navigationRef.goBack();
  };

  return <EditFavoriteScreenView params={params} handleDismiss={handleDismiss} />;
};

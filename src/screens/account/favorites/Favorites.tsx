import { useNavigation } from '@react-navigation/native';
import type { NoParams } from '@/app/navigation/NoParams';
import { ScreenName } from '@/app/navigation/ScreenName';
import { FavoritesView } from './FavoritesView';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.FavoritesListScreen]: NoParams;
    }
  }
}

export const Favorites = () => {
  const navigation = useNavigation();
  return (
    <FavoritesView
      handleNavigateEditFavoriteScreen={(params) =>
        navigation.navigate(ScreenName.EditFavoriteScreen, params)
      }
      handleNavigateSetFavoriteLocation={(params) =>
        navigation.navigate(ScreenName.SetFavoriteLocation, params)
      }
    />
  );
};

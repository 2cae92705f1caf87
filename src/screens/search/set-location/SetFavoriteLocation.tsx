import { useNavigation, useRoute } from '@react-navigation/native';
import { FavoriteScreenStateType } from '@/app/navigation/FavoriteScreenStateType';
import type { RouteOf } from '@/app/navigation/RouteOf';
import { ScreenName } from '@/app/navigation/ScreenName';
import type { FavoriteLocationType } from '@/domain/enumerations/FavoriteLocationType';
import type { Point } from '@/domain/records/Geometry';
import { SetLocationView } from './SetLocationView';

interface SetFavoriteLocationParams {
  type: FavoriteLocationType;
}
declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.SetFavoriteLocation]: SetFavoriteLocationParams;
    }
  }
}

/** A new favourite begins with its place. */
export const SetFavoriteLocation = () => {
  const { navigate } = useNavigation();
  const { type } = useRoute<RouteOf<typeof ScreenName.SetFavoriteLocation>>().params;

  const handleSetLocation = ({ coordinates: [longitude, latitude] }: Point, address: string) =>
    navigate(ScreenName.GroupAccount, {
      screen: ScreenName.EditFavoriteScreen,
      params: { state: FavoriteScreenStateType.New, type, longitude, latitude, address },
    });

  return <SetLocationView setLocationCallback={handleSetLocation} />;
};

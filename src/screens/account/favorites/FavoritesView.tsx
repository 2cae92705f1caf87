import { observer } from 'mobx-react-lite';
import { FavoriteLocationStore } from '@/app/favorites/FavoriteLocationStore';
import { FavoriteScreenStateType } from '@/app/navigation/FavoriteScreenStateType';
import { st } from '@/app/texts/st';
import { FavoriteLocationType } from '@/domain/enumerations/FavoriteLocationType';
import type { FavoriteLocation } from '@/domain/records/FavoriteLocation';
import { mapFavoriteTypeToColor } from '@/ui/favorites/mapFavoriteTypeToColor';
import { mapFavoriteTypeToIcon } from '@/ui/favorites/mapFavoriteTypeToIcon';
import { IListItemIcon } from '@/ui/lists/IListItemIcon';
import type { ListItem } from '@/ui/lists/ListViewItem';
import { colors } from '@/ui/theme/colors';
import type { EditFavoriteParams } from './EditFavoriteScreen';
import { ListView } from './ListView';

interface Props {
  handleNavigateEditFavoriteScreen: (params: EditFavoriteParams) => void;
  handleNavigateSetFavoriteLocation: (params: { type: FavoriteLocationType }) => void;
}

/** The rider's favourite places, home and work first. */
export const FavoritesView = observer(
  ({ handleNavigateEditFavoriteScreen, handleNavigateSetFavoriteLocation }: Props) => {
    const toRow = ({ id, name, address, type }: FavoriteLocation): ListItem => ({
      id,
      title: name || address || '',
      subtitle: name ? address : undefined,
      titleIcon: mapFavoriteTypeToIcon(type),
      iconColor: mapFavoriteTypeToColor(type),
      onPress: () =>
        handleNavigateEditFavoriteScreen({ state: FavoriteScreenStateType.Edit, favoriteId: id }),
    });

    const getOwnPlaceRows = (type: FavoriteLocationType, id: string, title: string): ListItem[] => {
      const favorites = FavoriteLocationStore.filterByType(type);
      if (favorites.length > 0) return favorites.map(toRow);
      return [
        {
          id,
          title,
          titleIcon: mapFavoriteTypeToIcon(type),
          iconColor: mapFavoriteTypeToColor(type),
          onPress: () => handleNavigateSetFavoriteLocation({ type }),
        },
      ];
    };

    return (
      <ListView
        data={[
          ...getOwnPlaceRows(FavoriteLocationType.Home, 'setHome', texts.homePlaceHolder()),
          ...getOwnPlaceRows(FavoriteLocationType.Work, 'setWork', texts.workPlaceHolder()),
          ...FavoriteLocationStore.otherFavorites.map(toRow),
          {
            id: 'addFavorite',
            title: texts.addFavorite(),
            titleIcon: IListItemIcon.Plus,
            iconColor: colors.gray5,
            onPress: () => handleNavigateSetFavoriteLocation({ type: FavoriteLocationType.Other }),
          },
        ]}
      />
    );
  },
);

const texts = st.screens.favorites;

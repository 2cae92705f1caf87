import type { FavoriteLocationType } from '@/domain/enumerations/FavoriteLocationType';
import { IListItemIcon } from '@/ui/lists/IListItemIcon';
import { favoriteTypeToIconMap } from './favoriteTypeToIconMap';

/** A star for a kind that the app doesn't know yet. */
export const mapFavoriteTypeToIcon = (type?: FavoriteLocationType | null): IListItemIcon =>
  type && Object.hasOwn(favoriteTypeToIconMap, type)
    ? favoriteTypeToIconMap[type]
    : IListItemIcon.Star;

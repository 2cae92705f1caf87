import type { FavoriteLocation } from '@/domain/records/FavoriteLocation';
import { AutoSuggestType } from './AutoSuggestType';
import type { AutoSuggestion } from './AutoSuggestion';
import { joinSearchKey } from './joinSearchKey';

/** A favourite without a name goes by its address. */
export const mapFavoriteToAutoSuggestion = (favorite: FavoriteLocation): AutoSuggestion => {
  const name = favorite.name || favorite.address || '';
  const address = favorite.name ? favorite.address : null;
  return {
    type: AutoSuggestType.Favorite,
    key: favorite.id,
    name,
    address,
    searchKey: joinSearchKey(name, address),
    favoriteType: favorite.type,
    location: favorite.location,
    locationNotes: favorite.locationNotes,
  };
};

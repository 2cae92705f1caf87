import type { FavoriteLocationType } from '@/domain/enumerations/FavoriteLocationType';
import type { Point } from '@/domain/records/Geometry';
import type { AutoSuggestType } from './AutoSuggestType';

/** A place that the rider can choose as an end of a trip. */
export interface AutoSuggestion {
  type: AutoSuggestType;
  /** Tells the entries of a list apart. */
  key: string;
  name: string;
  address?: string | null;
  /** Only a stop has one, which shows in place of the address. */
  description?: string | null;
  /** What a typed text is compared with. */
  searchKey: string;
  /** Null until the place's details are known. */
  location?: Point | null;
  /** Leads to the details of a place that the search has predicted. */
  placeId?: string;
  /** Only favourites have a type, and notes for the driver. */
  favoriteType?: FavoriteLocationType;
  locationNotes?: string | null;
}

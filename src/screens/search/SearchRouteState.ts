import type { AutoSuggestion } from '@/app/suggestions/AutoSuggestion';
import type { SearchFieldType } from './SearchFieldType';

/** What the search opens with. */
export interface SearchRouteState {
  originSuggestion?: AutoSuggestion | null;
  destinationSuggestion?: AutoSuggestion | null;
  /** The field to edit first. Without it the one that lacks a place or can't be served. */
  initialFocus?: SearchFieldType;
  /** The phone hasn't found the rider, who then reads why they must say where to start. */
  isPositionUnknown?: boolean;
}

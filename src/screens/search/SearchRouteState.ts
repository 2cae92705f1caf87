import type { AutoSuggestion } from '@/app/suggestions/AutoSuggestion';

/** What the search opens with. */
export interface SearchRouteState {
  originSuggestion?: AutoSuggestion;
  destinationSuggestion?: AutoSuggestion;
}

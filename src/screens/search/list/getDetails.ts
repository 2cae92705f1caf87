import { AutoSuggestType } from '@/app/suggestions/AutoSuggestType';
import type { AutoSuggestion } from '@/app/suggestions/AutoSuggestion';

/** The second line of a suggestion's row, if it has one. */
export function getDetails({ type, name, description, address }: AutoSuggestion) {
  if (type === AutoSuggestType.SetLocationOnMap) return null;
  const details = type === AutoSuggestType.Stop ? description : address;
  // An address that goes by itself is not told twice.
  return details === name ? null : details;
}

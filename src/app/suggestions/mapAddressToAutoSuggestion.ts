import type { Point } from '@/domain/records/Geometry';
import { AutoSuggestType } from './AutoSuggestType';
import type { AutoSuggestion } from './AutoSuggestion';

/** A place of one of the rider's earlier trips. */
export const mapAddressToAutoSuggestion = (address: string, location: Point): AutoSuggestion => ({
  type: AutoSuggestType.Recent,
  key: address,
  name: address,
  address,
  searchKey: address,
  location,
});

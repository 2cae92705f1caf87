import type { SearchFieldType } from './SearchFieldType';

/** What is wrong with each end of a trip, in words for the rider. */
export type LocationFieldErrors = Record<SearchFieldType, string | null>;

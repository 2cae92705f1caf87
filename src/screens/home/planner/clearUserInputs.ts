import type { EstimateInputStore } from '@/app/booking/EstimateInputStore';
import { SearchScreenStore } from '@/screens/search/SearchScreenStore';

/** A new trip begins with nothing of the last one, and with what the rider always needs. */
export function clearUserInputs(estimateInputStore: EstimateInputStore): void {
  SearchScreenStore.clear();
  estimateInputStore.reset({});
}

import { useEffect } from 'react';
import { useLocation } from 'react-router';
import type { BookingRouteState, EstimateRouteInput } from '@/app/booking/BookingRouteState';
import type { EstimateInputStore } from '@/app/booking/EstimateInputStore';
import { EstimateScheduleOptions } from '@/app/booking/EstimateScheduleOptions';
import type { EstimateStore } from '@/app/booking/EstimateStore';
import { Pathname } from '@/app/navigation/Pathname';
import { findOrigin } from '@/app/suggestions/findOrigin';
import { SearchScreenStore } from '@/screens/search/SearchScreenStore';
import { useIsReturning } from '@/ui/navigation/useIsReturning';
import { useNavigateToScreen } from '@/ui/navigation/useNavigateToScreen';
import { usePendingPress } from '@/ui/state/usePendingPress';

export interface BookingStores {
  estimateStore: EstimateStore;
  estimateInputStore: EstimateInputStore;
}

const { Leave, Arrive } = EstimateScheduleOptions;

/** A time screen on the way to the ride options, or to the search when the time comes first. */
export function useTripTimePath({ estimateStore, estimateInputStore }: BookingStores) {
  const state = useLocation().state as BookingRouteState | null;
  const navigateToScreen = useNavigateToScreen();
  const { pendingKey, leadOnWith } = usePendingPress();
  const { estimateInput, scheduleFirst } = state ?? {};
  const isReturning = useIsReturning();

  useEffect(() => {
    const input = estimateInputStore.estimateInput;
    // Without places there is nothing to ask the services yet.
    if (estimateStore.estimateServices || !input?.requestedPickupLocation) return;
    void estimateStore.fetchEstimateServices(input);
  }, [estimateStore, estimateInputStore]);

  const goToSearch = () => {
    SearchScreenStore.clear();
    void leadOnWith('search', findOrigin, (originSuggestion) =>
      navigateToScreen(Pathname.Search, originSuggestion ? { state: { originSuggestion } } : {}),
    );
  };

  const onSubmit = (ts: number, option: EstimateScheduleOptions) => {
    if (scheduleFirst) return goToSearch();
    const input: EstimateRouteInput = {
      // The ride options have taken over the rest, and the rider may have changed it there since.
      ...(!isReturning && estimateInput),
      estimatedPickupTime: option === Leave ? ts : undefined,
      estimatedDropoffTime: option === Arrive ? ts : undefined,
    };
    navigateToScreen(Pathname.RideOptions, { state: { estimateInput: input } });
  };

  const { estimatedDropoffTime, estimatedPickupTime } = estimateInput ?? {};
  return {
    estimateInputStore,
    forcedPickupTs: estimatedDropoffTime || estimatedPickupTime || undefined,
    isTimeFirst: scheduleFirst,
    isBusy: pendingKey !== null,
    onSubmit,
  };
}

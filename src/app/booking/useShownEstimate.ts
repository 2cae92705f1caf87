import { computed } from 'mobx';
import { useMemo } from 'react';
import { isSameAnswer } from '@/app/answers/isSameAnswer';
import type { EstimateStore } from './EstimateStore';
import type { ServiceEstimate } from './ServiceEstimate';

/**
 * A service's estimate for drawing; call it while an `observer` draws. The platform numbers its
 * estimates anew at each refresh, and a new number alone redraws nothing here. Whoever books takes
 * the estimate from the store, whose number is still good.
 */
export const useShownEstimate = (
  estimateStore: EstimateStore,
  serviceId: string | null | undefined,
): ServiceEstimate | null =>
  useMemo(
    () => computed(() => estimateStore.getSelectedEstimate(serviceId), { equals: looksSame }),
    [estimateStore, serviceId],
  ).get();

const looksSame = (one: ServiceEstimate | null, other: ServiceEstimate | null): boolean =>
  isSameAnswer(one && { ...one, id: '' }, other && { ...other, id: '' });

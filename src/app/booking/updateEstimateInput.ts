import type { EstimateInputStore } from './EstimateInputStore';
import { EstimateScheduleOptions } from './EstimateScheduleOptions';

/** Sets when the rider wants to travel. An unchanged time leaves the input untouched. */
export function updateEstimateInput(
  ts: number,
  store: EstimateInputStore,
  option: EstimateScheduleOptions,
  onComplete: () => void,
): void {
  // A screen of the trip may stay open after the rider has given the trip up.
  if (!store.estimateInput) return onComplete();

  const input = store.getEstimateInput();
  const requestedPickupTs = option === EstimateScheduleOptions.Leave ? ts : null;
  const requestedDropoffTs = option === EstimateScheduleOptions.Arrive ? ts : null;
  const isChanged =
    (input.requestedPickupTs ?? null) !== requestedPickupTs ||
    (input.requestedDropoffTs ?? null) !== requestedDropoffTs;
  if (isChanged) store.setEstimateInput({ ...input, requestedPickupTs, requestedDropoffTs });
  onComplete();
}

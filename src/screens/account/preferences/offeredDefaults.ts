import type { ServiceEntry } from '@/app/services/ServiceStore';
import { AccessibilityFeature } from '@/domain/enumerations/AccessibilityFeature';
import { RiderType } from '@/domain/enumerations/RiderType';
import type { Count } from '@/domain/records/Count';

/** What the services carry; every type while there is no service. What is saved can be taken back. */
export const getOfferedRiderTypes = (
  services: readonly ServiceEntry[],
  saved: readonly Count<RiderType>[],
): RiderType[] =>
  withSaved(
    services.length > 0
      ? services.flatMap(({ riderTypes }) => riderTypes ?? [])
      : Object.values(RiderType),
    saved,
  );

/** As the rider types; every feature also when no service lists any. */
export function getOfferedAccessibilityFeatures(
  services: readonly ServiceEntry[],
  saved: readonly Count<AccessibilityFeature>[],
): AccessibilityFeature[] {
  const offered = services.flatMap(({ accessibilityFeatures }) =>
    (accessibilityFeatures ?? []).map(({ type }) => type),
  );
  return withSaved(offered.length > 0 ? offered : Object.values(AccessibilityFeature), saved);
}

/** How many riders the roomiest service takes; of equal ones the later counts. */
export function getRiderBound(services: readonly ServiceEntry[]): number {
  const seats = services.map(({ maxRiders }) => maxRiders);
  const most = Math.max(...seats.map((count) => count ?? 0));
  return seats.findLast((count) => (count ?? 0) === most) ?? Infinity;
}

const withSaved = <Type extends string>(offered: Type[], saved: readonly Count<Type>[]): Type[] => [
  ...new Set([...offered, ...saved.map(({ type }) => type)]),
];

import { FeatureFlag } from '@/app/features/FeatureFlag';
import { getBookingOptions } from '@/app/requests/estimates';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { BookingOptionResultType } from '@/domain/enumerations/BookingOptionResultType';
import type { BookingOption } from '@/domain/records/BookingOptions';
import type { Estimate } from '@/domain/records/Estimate';
import type { ServiceEstimate } from './ServiceEstimate';

/** What one service offers for a requested time. Null: nothing. */
export async function getScheduledEstimates(
  query: object,
  isLeaveAt: boolean,
): Promise<ServiceEstimate | null> {
  const { bookingOptions, conditionalEligibility } = await getBookingOptions(query);
  const options = [...bookingOptions].sort(
    (one, other) => one.timeWindow.requestedTs - other.timeWindow.requestedTs,
  );
  const offer = AuthenticatorHelper.hasFeatureFlag(FeatureFlag.MultiEstimateRider)
    ? findNearestOffer(options, isLeaveAt)
    : findDesiredOffer(options);
  return offer && { ...offer, conditionalEligibility };
}

/** Only for the time that the rider asked for: a sure ride, else one that still needs a vehicle. */
function findDesiredOffer(options: BookingOption[]) {
  const desired = options.filter(({ timeWindow }) => timeWindow.isDesiredWindow);
  const estimate = findFirst(desired, getSureEstimate);
  if (estimate) return { ...estimate, isDesiredWindow: true, isUnmatched: false };

  const theoretical = findFirst(desired, getTheoreticalEstimate);
  return theoretical && { ...theoretical, isDesiredWindow: true, isUnmatched: true };
}

/**
 * Else at the nearest time: whoever leaves at a time rather leaves later, whoever has to arrive,
 * earlier.
 */
function findNearestOffer(options: BookingOption[], isLeaveAt: boolean) {
  const at = options.findIndex(({ timeWindow }) => timeWindow.isDesiredWindow);
  const desired = options[at];
  if (!desired) return null;

  const earlier = options.slice(0, at).reverse();
  const later = options.slice(at + 1);
  const nearest = isLeaveAt ? [...later, ...earlier] : [...earlier, ...later];
  const chosen = [desired, ...nearest].find(getSureEstimate);
  if (chosen) {
    const { isDesiredWindow } = chosen.timeWindow;
    return { ...(chosen.payload as Estimate), isDesiredWindow };
  }

  const desiredOptions = options.filter(({ timeWindow }) => timeWindow.isDesiredWindow);
  const theoretical = findFirst(desiredOptions, getTheoreticalEstimate);
  return theoretical && { ...theoretical, isDesiredWindow: true };
}

const getSureEstimate = (option: BookingOption): Estimate | null =>
  option.resultType === BookingOptionResultType.SuccessfulEstimate ? option.payload : null;

/** No vehicle is free yet, but the ride can be booked all the same. */
const getTheoreticalEstimate = (option: BookingOption): Estimate | null =>
  option.resultType === BookingOptionResultType.NoDriversAvailable &&
  option.payload.canCreateUnmatched
    ? (option.payload.theoreticalEstimate ?? null)
    : null;

function findFirst(options: BookingOption[], read: (option: BookingOption) => Estimate | null) {
  for (const option of options) {
    const estimate = read(option);
    if (estimate) return estimate;
  }
  return null;
}

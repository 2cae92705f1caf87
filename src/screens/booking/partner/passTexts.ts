import { formatTimeAccordingToOrg } from '@/app/time/organizationTime';
import { Currency } from '@/domain/enumerations/Currency';
import type { PartnerCost } from '@/domain/records/PartnerCost';
import { Time } from '@/domain/time/Time';
import { FareRenderer } from '../fares/FareRenderer';
import { getDropoffTimeString, getPickupTimeString } from '../time/estimateTimes';

/** The partner charges in Canadian dollars, whatever the organisation's currency is. */
export const getPriceRange = (cost: PartnerCost): string =>
  [cost.estimated_cost_cents_min, cost.estimated_cost_cents_max].map(formatPrice).join('-');

export const getPickupText = (): string => getPickupTimeString('', '', formatTimeIn(0), false);

export const getDropoffText = (cost: PartnerCost): string =>
  getDropoffTimeString('', '', formatTimeIn(cost.estimated_duration_seconds), false);

const formatTimeIn = (seconds: number): string =>
  formatTimeAccordingToOrg({ value: Time.getNowTs() + seconds });

const formatPrice = (amount: number): string =>
  FareRenderer.renderPriceAmount({
    fare: { cost: amount, total: amount, discount: 0, currency: Currency.CAD },
  });

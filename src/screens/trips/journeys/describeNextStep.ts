import { isTransitLeg } from '@/app/journeys/JourneyLegHelpers';
import { st } from '@/app/texts/st';
import { formatTimeAccordingToOrg } from '@/app/time/organizationTime';
import type { JourneyLeg } from '@/domain/records/Journey';
import { describeLeg } from '@/screens/booking/journeys/describeJourney';

/** As a screen reader says what comes next: the way to the next bus or train, and when it leaves. */
export function describeNextStep(legs: readonly JourneyLeg[]): string {
  const next = legs.findIndex(isTransitLeg);
  const steps = next < 0 ? legs : legs.slice(0, next + 1);
  return steps.map(describeStep).join(`, ${st.components.journey.separatorAccessibilityLabel()} `);
}

function describeStep(leg: JourneyLeg): string {
  if (!isTransitLeg(leg)) return describeLeg(leg);
  const time = formatTimeAccordingToOrg({ value: leg.startTs });
  return [describeLeg(leg), leg.headsign, time, leg.pickupAddress].filter(Boolean).join(', ');
}

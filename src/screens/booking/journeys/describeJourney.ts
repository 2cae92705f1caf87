import { getModeLabel, getRouteName } from '@/app/journeys/JourneyLegHelpers';
import { st } from '@/app/texts/st';
import { withPassingTime } from '@/app/time/passingTime';
import { LegMode } from '@/domain/enumerations/LegMode';
import type { Journey, JourneyLeg } from '@/domain/records/Journey';
import { JourneyEstimateVariant } from './JourneyEstimateVariant';
import { getArrivalText, getDepartureText, getTripLengthText } from './journeyTexts';

const texts = st.components.journey;

/** As a screen reader says a journey among the ride options, in one go. */
export const describeJourney = (journey: Journey): string =>
  [
    getTripLengthText(journey, JourneyEstimateVariant.OPTION),
    withPassingTime(() => getDepartureText(journey)),
    getArrivalText(journey),
    journey.legs.map(describeLeg).join(`, ${texts.separatorAccessibilityLabel()} `),
  ].join('. ');

export const describeLeg = (leg: JourneyLeg): string =>
  leg.mode === LegMode.Walk
    ? texts.walkDurationAccessibilityLabel({ minutes: getRouteName(leg) })
    : texts.journeyTagAccessibilityLabel({
        routeName: getRouteName(leg),
        modeLabel: getModeLabel(leg.mode),
      });

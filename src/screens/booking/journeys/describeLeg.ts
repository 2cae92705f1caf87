import { getModeLabel, getRouteName } from '@/app/journeys/JourneyLegHelpers';
import { st } from '@/app/texts/st';
import { LegMode } from '@/domain/enumerations/LegMode';
import type { JourneyLeg } from '@/domain/records/Journey';

const texts = st.components.journey;

/** As a screen reader says it. */
export const describeLeg = (leg: JourneyLeg): string =>
  leg.mode === LegMode.Walk
    ? texts.walkDurationAccessibilityLabel({ minutes: getRouteName(leg) })
    : texts.journeyTagAccessibilityLabel({
        routeName: getRouteName(leg),
        modeLabel: getModeLabel(leg.mode),
      });

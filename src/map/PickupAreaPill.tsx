/*
 * Draws a pill over the requested pickup place when the pickup is an area instead of a fixed spot.
 * The pill names the area and, when the pickup is less than an hour away, adds the minutes left. A
 * change of minutes gives the marker another key, so React mounts a new one.
 */
import { RequestHelper } from '@/app/rides/RequestHelper';
import { st } from '@/app/texts/st';
import { Pill } from '@/ui/map-controls/Pill';
import { colors } from '@/ui/theme/colors';
import { MapMarkerHelper } from './MapMarkerHelper';
import type { MappableTrip } from './MappableTrip';
import { MarkerTypes } from './MarkerTypes';
import { PillMarker } from './PillMarker';

const texts = st.helpers.mapMarkerHelpers;

interface Props {
  mappable: (MappableTrip & { scheduledPickupTs?: number | null }) | null;
  /** No vehicle is found yet, so nobody knows when it comes. */
  isUnmatched?: boolean;
}

export const PickupAreaPill = ({ mappable, isUnmatched = false }: Props) => {
  // A radius of null, undefined or 0 means that there is no area to name.
  if (!mappable?.scheduledPickupRadius) return null;

  const { scheduledPickupTs, scheduledPickupRadius, requestedPickupLocation } = mappable;
  const minutes = scheduledPickupTs ? RequestHelper.getMinutesUntilPickup(scheduledPickupTs) : null;
  // With 59 minutes left the subtitle shows. With 60, without a scheduled time or for an unmatched
  // ride it doesn't.
  const isSoon = !isUnmatched && minutes !== null && minutes < 60;

  return (
    <PillMarker
      // A marker's view is drawn once: another time needs another marker.
      key={isSoon ? minutes : 'later'}
      marker={{
        name: MarkerTypes.PickupPill,
        coordinate: requestedPickupLocation,
        centerOffset: MapMarkerHelper.getPickupPillCenterOffSet(scheduledPickupRadius),
        anchor: { x: 0.5, y: 1.5 },
        child: (
          <Pill
            icon="walking"
            title={texts.pickupArea()}
            textColor="white"
            backgroundColor={colors.green50}
            subtitle={isSoon ? texts.pickupTime({ time: minutes }) : undefined}
            subtitleTextColor={colors.green70}
            subtitleBackgroundColor={colors.green10}
          />
        ),
      }}
    />
  );
};

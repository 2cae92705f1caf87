import { compareStructural } from 'mobx';
import { memo } from 'react';
import type { Point } from '@/domain/records/Geometry';
import { ErrorBoundary } from '@/ui/guards/ErrorBoundary';
import { SvgIcon } from '@/ui/pictures/SvgIcon';
import { SvgIconWrapper } from '@/ui/pictures/SvgIconWrapper';
import { BasicMapMarker } from './BasicMapMarker';
import { Marker } from './Marker';
import { MarkerTypes } from './MarkerTypes';

interface Props {
  location: Point;
  markerType: MarkerTypes;
  /** The ring's colour. A pin has its own. */
  color?: string;
}

/**
 * A pin whose tip stands on the place, or a ring around it. When it can't be drawn, the rest of the
 * map still shows.
 */
export const MapMarker = memo(
  (props: Props) => (
    <ErrorBoundary>
      <PinOrRing {...props} />
    </ErrorBoundary>
  ),
  compareStructural,
);
MapMarker.displayName = 'MapMarker';

const PinOrRing = ({ location, markerType, color }: Props) => {
  const pin = PINS[markerType];
  return (
    <Marker name={markerType} coordinate={location} {...(pin === undefined ? RING : PIN)}>
      {pin === undefined ? (
        <BasicMapMarker color={color} />
      ) : (
        <SvgIconWrapper icon={pin} widthFixed={40} heightFixed={56} />
      )}
    </Marker>
  );
};

const PINS: Partial<Record<MarkerTypes, SvgIcon>> = {
  [MarkerTypes.StartMarker]: SvgIcon.OriginMarker,
  [MarkerTypes.EndMarker]: SvgIcon.DestinationMarker,
};
const RING = { anchor: { x: 0.5, y: 0.5 }, centerOffset: { x: 0, y: 0 } };
const PIN = { anchor: { x: 0.5, y: 1 }, centerOffset: { x: 0, y: -25 } };

import { compareStructural } from 'mobx';
import { memo } from 'react';
import { FeatureFlag } from '@/app/features/FeatureFlag';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { MapViewPoints } from '@/device/map/MapViewPoints';
import type { Stop } from '@/domain/records/Stop';
import { SvgIcon } from '@/ui/pictures/SvgIcon';
import { SvgIconWrapper } from '@/ui/pictures/SvgIconWrapper';
import { geoJsonToCoords } from './coordinates';
import { StopMarker } from './StopMarker';

const OLD_STOP_MARKER_SIZE = 8;

export const StopMarkers = memo(
  ({ stops }: { stops: readonly Pick<Stop, 'id' | 'location'>[] }) => (
    <MapViewPoints
      points={stops.map(({ id, location }) => ({ id, coordinate: geoJsonToCoords(location) }))}
    >
      {AuthenticatorHelper.hasFeatureFlag(FeatureFlag.RiderShowNewStopMarkers)
        ? NEW_PICTURE
        : OLD_PICTURE}
    </MapViewPoints>
  ),
  compareStructural,
);
StopMarkers.displayName = 'StopMarkers';

const NEW_PICTURE = <StopMarker />;
const OLD_PICTURE = (
  <SvgIconWrapper
    icon={SvgIcon.StopPin}
    widthFixed={OLD_STOP_MARKER_SIZE}
    heightFixed={OLD_STOP_MARKER_SIZE}
  />
);

import { observer } from 'mobx-react-lite';
import type { VehicleLocation } from '@/domain/records/Vehicle';
import { SvgIcon } from '@/ui/pictures/SvgIcon';
import { SvgIconWrapper } from '@/ui/pictures/SvgIconWrapper';
import { ImageMarkerAnimated } from './ImageMarkerAnimated';
import { MarkerTypes } from './MarkerTypes';

interface Props {
  vehicleLocation?: VehicleLocation | null;
  /** Called with the place that the vehicle has reached. */
  onVehicleAnimationEnd?: (vehicle: VehicleLocation) => void;
}

export const VehicleMarker = observer(({ vehicleLocation, onVehicleAnimationEnd }: Props) =>
  vehicleLocation?.location && typeof vehicleLocation.bearing === 'number' ? (
    <ImageMarkerAnimated
      name={MarkerTypes.VehicleMarker}
      coordinate={vehicleLocation.location}
      anchor={CENTER}
      rotation={vehicleLocation.bearing}
      onAnimationEnd={() => onVehicleAnimationEnd?.(vehicleLocation)}
    >
      {PICTURE}
    </ImageMarkerAnimated>
  ) : null,
);

const CENTER = { x: 0.5, y: 0.5 };
const PICTURE = <SvgIconWrapper icon={SvgIcon.Vehicle} widthFixed={40} heightFixed={40} />;

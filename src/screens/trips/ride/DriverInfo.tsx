import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { STATUSES_WITH_VEHICLE } from '@/app/rides/requestStatuses';
import type { Request } from '@/domain/records/Request';
import type { Vehicle } from '@/domain/records/Vehicle';
import { ProfileImage } from '@/ui/pictures/ProfileImage';
import { Text } from '@/ui/text/Text';
import { describeVehicle } from './describeVehicle';
import { vehicleStyles } from './vehicleStyles';

interface Props {
  request: Request;
  vehicle: Vehicle | null;
}

export const DriverInfo = observer(({ request, vehicle }: Props) => {
  const { driver, status } = request;
  if (!driver || !vehicle || !STATUSES_WITH_VEHICLE.includes(status)) return null;

  return (
    <View accessible style={vehicleStyles.row}>
      <View style={vehicleStyles.texts}>
        <Text s18 fontBold>
          {driver.firstName}
        </Text>
        <Text variant="smSecondary">{describeVehicle(vehicle)}</Text>
        <Text variant="smSecondary">{vehicle.licensePlate}</Text>
      </View>
      <ProfileImage user={driver} height={80} />
    </View>
  );
});

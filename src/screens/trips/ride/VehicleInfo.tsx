import { observer } from 'mobx-react-lite';
import { ActivityIndicator, View } from 'react-native';
import { STATUSES_WITH_VEHICLE } from '@/app/rides/requestStatuses';
import type { Request } from '@/domain/records/Request';
import type { Vehicle } from '@/domain/records/Vehicle';
import { ServicePhoto } from '@/screens/booking/services/ServicePhoto';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';
import { describeVehicle } from './describeVehicle';
import { vehicleStyles } from './vehicleStyles';

interface Props {
  request: Request;
  vehicle: Vehicle | null;
}

export const VehicleInfo = observer(({ request, vehicle }: Props) =>
  vehicle && STATUSES_WITH_VEHICLE.includes(request.status) ? (
    <View accessible style={vehicleStyles.row}>
      <View style={vehicleStyles.texts}>
        <Text s18 fontBold>
          {describeVehicle(vehicle)}
        </Text>
        <Text>{vehicle.licensePlate}</Text>
      </View>
      <ServicePhoto uri={request.serviceBrand.photoUrl} diameter={64} />
    </View>
  ) : (
    <ActivityIndicator size="small" color={colors.black} style={{ padding: 16 }} />
  ),
);

import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import type { Request } from '@/domain/records/Request';
import { ServicePhoto } from '@/screens/booking/services/ServicePhoto';
import { Text } from '@/ui/text/Text';

interface Props {
  request: Partial<Pick<Request, 'serviceBrand'>>;
}

/** Which service runs the ride. */
export const RequestBrand = observer(({ request: { serviceBrand } }: Props) =>
  serviceBrand ? (
    <View style={styles.row}>
      <ServicePhoto uri={serviceBrand.photoUrl} diameter={32} />
      <Text flex1>{serviceBrand.name}</Text>
    </View>
  ) : null,
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 8 } });

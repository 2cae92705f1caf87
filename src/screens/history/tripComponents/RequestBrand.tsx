import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import type { Request } from '@/domain/records/Request';
import { ServicePhoto } from '@/screens/booking/services/ServicePhoto';
import { Text } from '@/ui/text/Text';

/** Which service runs the ride. */
export const RequestBrand = observer(({ request }: { request: Pick<Request, 'serviceBrand'> }) => (
  <View style={styles.row}>
    <ServicePhoto uri={request.serviceBrand.photoUrl} diameter={32} />
    <Text flex1>{request.serviceBrand.name}</Text>
  </View>
));

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 8 } });

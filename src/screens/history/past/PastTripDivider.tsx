import { View } from 'react-native';
import { Divider } from '@/screens/trips/ride/Divider';

export const PastTripDivider = () => (
  <View style={{ marginVertical: 16 }}>
    <Divider />
  </View>
);

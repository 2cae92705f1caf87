import { View } from 'react-native';

export const Spacer = ({ size, horizontal = false }: { size: number; horizontal?: boolean }) => (
  <View style={horizontal ? { width: size } : { height: size }} />
);

import { View } from 'react-native';
import { colors } from '@/ui/theme/colors';

export const Divider = () => <View style={{ height: 1, backgroundColor: colors.borderGray }} />;

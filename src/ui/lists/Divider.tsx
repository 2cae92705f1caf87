import { View } from 'react-native';
import { colors } from '@/ui/theme/colors';

interface Props {
  /** Stays free above it and below. */
  space?: number;
}

/** The line between two rows or blocks. */
export const Divider = ({ space = 0 }: Props) => (
  <View style={{ height: 1, marginVertical: space, backgroundColor: colors.borderGray }} />
);

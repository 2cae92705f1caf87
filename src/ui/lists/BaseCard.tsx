import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '@/ui/theme/colors';

type Props = PropsWithChildren<{ containerStyle?: StyleProp<ViewStyle>; testID?: string }>;

export const BaseCard = ({ containerStyle, testID, children }: Props) => (
  <View testID={testID} style={[styles.card, containerStyle]}>
    {children}
  </View>
);

const styles = StyleSheet.create({
  card: {
    marginHorizontal: 8,
    marginBottom: 10,
    borderRadius: 5,
    backgroundColor: colors.white,
    shadowColor: colors.shadowColor,
    shadowOffset: { width: 0, height: 2 },
    shadowRadius: 3,
    shadowOpacity: 1,
    elevation: 3,
  },
});

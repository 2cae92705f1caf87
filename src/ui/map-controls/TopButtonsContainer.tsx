import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** A row of buttons across the top of a map. Between them, touches reach the map. */
export const TopButtonsContainer = ({ children }: PropsWithChildren) => {
  const { top } = useSafeAreaInsets();
  return (
    <View pointerEvents="box-none" style={[styles.row, { marginTop: top }]}>
      {children}
    </View>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    justifyContent: 'space-between',
    marginHorizontal: 16,
  },
});

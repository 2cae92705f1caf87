import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

type Props = PropsWithChildren<{ containerStyle?: StyleProp<ViewStyle>; testID?: string }>;

/** Holds a sheet over the map. Beside the sheet, touches reach the map. */
export const BottomSheetWrapper = ({ containerStyle, testID, children }: Props) => (
  <View pointerEvents="box-none" testID={testID} style={[styles.holder, containerStyle]}>
    {children}
  </View>
);

const styles = StyleSheet.create({
  holder: { position: 'absolute', bottom: 0, width: '100%', height: '100%', zIndex: 2 },
});

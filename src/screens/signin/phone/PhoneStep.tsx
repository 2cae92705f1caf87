import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { KeyboardAwareScrollView } from '@/device/keyboardSafety';
import { LoginStyle } from '@/ui/theme/LoginStyle';
import { colors } from '@/ui/theme/colors';

/** Keeps the button under the field in sight, too. */
const ROOM_UNDER_FIELD = 110;

/** The column that a step of the phone sign-in is written into. */
export const PhoneStep = ({ children }: PropsWithChildren) => (
  <KeyboardAwareScrollView
    bottomOffset={ROOM_UNDER_FIELD}
    keyboardShouldPersistTaps="handled"
    keyboardDismissMode="on-drag"
    style={styles.screen}
    contentContainerStyle={{ paddingBottom: useSafeAreaInsets().bottom }}
  >
    <View style={LoginStyle.cellContainer}>
      <View style={[LoginStyle.contentContainer, styles.step]}>{children}</View>
    </View>
  </KeyboardAwareScrollView>
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  step: { paddingVertical: 20 },
});

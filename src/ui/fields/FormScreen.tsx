import type { ReactNode, Ref } from 'react';
import { type ScrollViewProps, StyleSheet, View } from 'react-native';
import {
  KeyboardSafeScrollView,
  type KeyboardSafeScrollViewHandle,
} from '../guards/KeyboardSafeScrollView';

interface Props extends ScrollViewProps {
  ref?: Ref<KeyboardSafeScrollViewHandle>;
  /** Stands at the bottom of the screen when there is room. */
  end?: ReactNode;
}

/** A screen that is a form: one thing below the other, clear of the keyboard. */
export const FormScreen = ({ ref, end, children, ...scrollViewProps }: Props) => (
  <KeyboardSafeScrollView
    ref={ref}
    scrollViewProps={{ ...scrollViewProps, contentContainerStyle: styles.content }}
  >
    {children}
    {end && <View style={styles.end}>{end}</View>}
  </KeyboardSafeScrollView>
);

const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: 16, padding: 16 },
  end: { marginTop: 'auto', gap: 12 },
});

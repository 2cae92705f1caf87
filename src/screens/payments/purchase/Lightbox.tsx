import type { PropsWithChildren } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

type Props = PropsWithChildren<{ onExit: () => void }>;

/** Holds its content at the bottom of the screen. A tap above it leaves. */
export const Lightbox = ({ onExit, children }: Props) => (
  <View style={styles.screen}>
    {/* Screen readers have the button that closes the content. */}
    <Pressable
      accessible={false}
      tabIndex={-1}
      testID="lightboxExit"
      onPress={onExit}
      style={styles.exit}
    />
    {children}
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1 },
  exit: { flex: 1, minHeight: 48 },
});

import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/ui/text/Text';

/** A control in its states, under what it is for. */
export const Samples = ({ title, children }: PropsWithChildren<{ title: string }>) => (
  <View style={styles.samples}>
    <Text variant="smSecondary" accessibilityRole="header">
      {title}
    </Text>
    {children}
  </View>
);

const styles = StyleSheet.create({ samples: { gap: 16, paddingBottom: 32 } });

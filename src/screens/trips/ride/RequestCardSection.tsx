import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { TextButton } from '@/ui/buttons/TextButton';
import { Text } from '@/ui/text/Text';

type Props = PropsWithChildren<{
  label: string;
  /** A way to change what the section tells. */
  edit?: { text: string; label: string; onPress: () => void };
}>;

export const RequestCardSection = ({ label, edit, children }: Props) => (
  <View style={styles.section}>
    <View style={styles.content}>
      <Text variant="smSecondary" fontBold upper accessibilityRole="header">
        {label}
      </Text>
      {children}
    </View>
    {edit && (
      <TextButton
        text={edit.text}
        textVariant="interactive"
        accessibilityLabel={edit.label}
        containerStyle={styles.edit}
        onPress={edit.onPress}
      />
    )}
  </View>
);

const styles = StyleSheet.create({
  // Beside large texts there is no room for the link.
  section: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8 },
  content: { flexGrow: 1, flexShrink: 1, gap: 4 },
  edit: { flexShrink: 1, marginLeft: 'auto', alignItems: 'flex-end' },
});

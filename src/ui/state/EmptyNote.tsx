/*
 * Stacks an optional icon, a centred text and any children in one centred column.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { FontAwesomeIconWrapper } from '@/ui/icons/FontAwesomeIconWrapper';
import type { GlyphName } from '@/ui/icons/GlyphName';
import { Text } from '@/ui/text/Text';
import { lightColors } from '@/ui/theme/lightColors';

type Props = PropsWithChildren<{ icon?: GlyphName; text: string }>;

/** Says that there is nothing to list; children lead on from there. */
export const EmptyNote = ({ icon, text, children }: Props) => (
  <View style={styles.note}>
    {icon && (
      <FontAwesomeIconWrapper icon={icon} size={50} color={lightColors.interactivePrimary} />
    )}
    <Text textCenter>{text}</Text>
    {children}
  </View>
);

/**
 * The gap falls only between things that are drawn, so a note without icon or children is just its
 * text, 50 below what comes before it.
 */
const styles = StyleSheet.create({
  note: { alignItems: 'center', gap: 20, marginTop: 50, marginHorizontal: 16 },
});

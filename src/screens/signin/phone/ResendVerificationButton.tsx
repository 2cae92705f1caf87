import { StyleSheet } from 'react-native';
import type { GlyphName } from '@/ui/icons/GlyphName';
import { TextButton } from '@/ui/buttons/TextButton';
import { lightColors } from '@/ui/theme/lightColors';

interface Props {
  onClick: () => Promise<void>;
  /** Without it the button can't be pressed yet. */
  linkText?: string;
  inactiveText: string;
  icon: GlyphName;
}

/** It stays the same button while it waits, so that a screen reader keeps its place on it. */
export const ResendVerificationButton = ({ onClick, linkText, inactiveText, icon }: Props) => (
  <TextButton
    text={linkText ?? inactiveText}
    textVariant={linkText ? 'interactive' : 'disabled'}
    textStyle={styles.text}
    containerStyle={styles.row}
    leftIconProps={{
      icon,
      size: 16,
      scaleWithFont: true,
      style: styles.glyph,
      color: linkText ? lightColors.interactivePrimary : lightColors.interactiveDisabled,
    }}
    disabled={!linkText}
    onPress={() => void onClick()}
  />
);

const styles = StyleSheet.create({
  row: { minHeight: 48, paddingVertical: 6, flexDirection: 'row', alignItems: 'center' },
  glyph: { marginRight: 12 },
  text: { flexShrink: 1 },
});

import { StyleSheet, View } from 'react-native';
import type { GlyphName } from '@/ui/icons/GlyphName';
import { FontAwesomeIconWrapper } from '@/ui/icons/FontAwesomeIconWrapper';
import { TextButton } from '@/ui/buttons/TextButton';
import { Text } from '@/ui/text/Text';
import { lightColors } from '@/ui/theme/lightColors';

interface Props {
  onClick: () => Promise<void>;
  /** Without it the button can't be pressed yet. */
  linkText?: string;
  inactiveText: string;
  icon: GlyphName;
}

export const ResendVerificationButton = ({ onClick, linkText, inactiveText, icon }: Props) => {
  const glyph = { icon, size: 16, scaleWithFont: true, style: styles.glyph };

  return linkText ? (
    <TextButton
      text={linkText}
      textVariant="interactive"
      textStyle={styles.text}
      containerStyle={styles.row}
      leftIconProps={{ ...glyph, color: lightColors.interactivePrimary }}
      onPress={() => void onClick()}
    />
  ) : (
    <View style={styles.row}>
      <FontAwesomeIconWrapper {...glyph} color={lightColors.interactiveDisabled} />
      <Text variant="disabled" style={styles.text}>
        {inactiveText}
      </Text>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { minHeight: 48, paddingVertical: 6, flexDirection: 'row', alignItems: 'center' },
  glyph: { marginRight: 12 },
  text: { flexShrink: 1 },
});

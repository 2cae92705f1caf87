import { StyleSheet, View } from 'react-native';
import { textScale } from '@/device/textScale';
import { Text } from '@/ui/text/Text';
import type { TextVariant } from '@/ui/text/variants';

interface Props {
  title?: string;
  align?: 'left';
  color?: string;
  variant?: TextVariant;
  nopad?: boolean;
  minimumFontScale?: number;
  adjustsFontSizeToFit?: boolean;
}

/** A screen's name. The box is the heading that a screen reader meets. */
export const NavigationScreenTitle = ({
  title,
  align,
  color,
  variant = 'screenTitle',
  nopad = false,
  minimumFontScale = 0.8,
  adjustsFontSizeToFit = true,
}: Props) => {
  // One line, unless the rider has set large texts: then the header grows with its title.
  const numberOfLines = textScale.useTextScale() > 1 ? undefined : 1;
  if (!title) return null;

  return (
    <View
      accessible
      focusable
      accessibilityRole="header"
      style={[styles.box, !nopad && styles.margins, !nopad && align !== 'left' && styles.sides]}
    >
      <Text
        variant={variant}
        accessibilityRole="none"
        numberOfLines={numberOfLines}
        adjustsFontSizeToFit={adjustsFontSizeToFit}
        minimumFontScale={minimumFontScale}
        style={[{ textAlign: align ?? 'center' }, !!color && { color }]}
      >
        {title}
      </Text>
    </View>
  );
};

const styles = StyleSheet.create({
  box: { width: '100%' },
  margins: { marginVertical: 10 },
  sides: { paddingHorizontal: 46 },
});

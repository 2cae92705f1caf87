import { StyleSheet, View } from 'react-native';
import { browserProps } from '@/device/browserProps';
import { textScale } from '@/device/textScale';
import { useLargestScale } from '@/ui/text/getLargestScale';
import { Text } from '@/ui/text/Text';
import { type TextVariant, variants } from '@/ui/text/variants';
import { useReadingStart } from './useReadingStart';

interface Props {
  title?: string;
  align?: 'left';
  color?: string;
  variant?: TextVariant;
  nopad?: boolean;
  minimumFontScale?: number;
  adjustsFontSizeToFit?: boolean;
  /** At the usual text size. */
  numberOfLines?: number;
  /** A screen reader says it whenever it changes. */
  isLive?: boolean;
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
  numberOfLines = 1,
  isLive = false,
}: Props) => {
  const box = useReadingStart();
  const areTextsLarge = textScale.useTextScale() > 1;
  const largestScale = useLargestScale(
    title ?? '',
    variants[variant].fontSize ?? 18,
    nopad ? 0 : 2 * SIDE_SPACE,
  );
  if (!title) return null;

  return (
    <View
      ref={box}
      accessible
      {...browserProps({ focusable: true })}
      accessibilityRole="header"
      aria-live={isLive ? 'polite' : undefined}
      style={[styles.box, !nopad && styles.margins, !nopad && align !== 'left' && styles.sides]}
    >
      <Text
        variant={variant}
        accessibilityRole="none"
        // With large texts the header grows with its title.
        numberOfLines={areTextsLarge ? undefined : numberOfLines}
        adjustsFontSizeToFit={adjustsFontSizeToFit}
        minimumFontScale={minimumFontScale}
        maxFontSizeMultiplier={largestScale}
        style={[{ textAlign: align ?? 'center' }, !!color && { color }]}
      >
        {title}
      </Text>
    </View>
  );
};

/** For the button, and as much at the other side. */
const SIDE_SPACE = 46;

const styles = StyleSheet.create({
  box: { width: '100%' },
  margins: { marginVertical: 10 },
  sides: { paddingHorizontal: SIDE_SPACE },
});

/*
 * Draws a wrapping grid of the icons listed in GLYPH_NAMES, each above its name.
 */
import { StyleSheet, View } from 'react-native';
import { GLYPH_NAMES } from '@/ui/icons/GlyphName';
import { FontAwesomeIconWrapper } from '@/ui/icons/FontAwesomeIconWrapper';
import { Text } from '@/ui/text/Text';
import { lightColors } from '@/ui/theme/lightColors';

export const GlyphsSection = () => (
  <View style={styles.grid}>
    {GLYPH_NAMES.map((name) => (
      <View key={name} style={styles.cell}>
        <FontAwesomeIconWrapper icon={name} size={24} color={lightColors.textPrimary} />
        <Text variant="xsSecondary" textCenter maxFontSizeMultiplier={1}>
          {name}
        </Text>
      </View>
    ))}
  </View>
);

/**
 * Cells have a fixed size, which is why the names may not grow with the system's font scale. A row
 * 448 wide holds five cells of 80.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: { width: 80, height: 72, alignItems: 'center' },
});

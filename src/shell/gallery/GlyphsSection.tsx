import { StyleSheet, View } from 'react-native';
import { GLYPH_NAMES } from '@/ui/icons/GlyphName';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/text/Text';

export const GlyphsSection = () => (
  <View style={styles.grid}>
    {GLYPH_NAMES.map((name) => (
      <View key={name} style={styles.cell}>
        <Icon name={name} size={24} />
        <Text variant="xsSecondary" textCenter maxFontSizeMultiplier={1}>
          {name}
        </Text>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: { width: 80, height: 72, alignItems: 'center' },
});

/*
 * Draws three colour tables as swatches, one table below the other. Each entry becomes a row with
 * a sample beside its name and value.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';
import { lightColors } from '@/ui/theme/lightColors';
import { WebColors } from '@/ui/theme/WebColors';

/**
 * The shorthand keys double as headings and React keys, so renaming one of these imports also
 * changes the title shown.
 */
const TABLES = { colors, lightColors, WebColors };

export const ColorsSection = () =>
  Object.entries(TABLES).map(([title, table]) => (
    <View key={title}>
      <Text variant="header" pv16>
        {title}
      </Text>
      {Object.entries(table).map(([name, value]) => (
        <View key={name} style={styles.row}>
          <View style={[styles.sample, typeof value === 'string' && { backgroundColor: value }]} />
          <Text variant="smSecondary" flex1>
            {name} {value}
          </Text>
        </View>
      ))}
    </View>
  ));

/**
 * The border outlines the sample even when its colour equals the page's, or when a value that is
 * not a string leaves it without a background.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginBottom: 4 },
  sample: {
    width: 48,
    height: 24,
    marginRight: 8,
    borderWidth: 1,
    borderColor: colors.borderColor,
  },
});

import { Image, StyleSheet, View } from 'react-native';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';

/** A company's logo in a list, or the beginning of its name. */
export const FleetTile = ({ name, logoUrl }: { name: string; logoUrl: string | null }) =>
  logoUrl ? (
    <Image aria-hidden source={{ uri: logoUrl }} style={styles.tile} />
  ) : (
    <View aria-hidden style={[styles.tile, styles.letters]}>
      <Text allowFontScaling={false}>{name.slice(0, 2)}</Text>
    </View>
  );

const styles = StyleSheet.create({
  tile: { width: 40, height: 40, borderRadius: 10 },
  letters: { alignItems: 'center', justifyContent: 'center', backgroundColor: colors.gray10 },
});

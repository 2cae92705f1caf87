import { Image, StyleSheet, View } from 'react-native';
import { colors } from '@/ui/theme/colors';

/** Nothing for an organisation without a logo. */
export const OrganizationLogo = ({ imageUrl, size }: { imageUrl: string | null; size: number }) =>
  imageUrl ? (
    <View style={[styles.tile, { width: size, height: size }]}>
      <Image
        aria-hidden
        testID="ticketImage"
        source={{ uri: imageUrl }}
        resizeMode="contain"
        style={styles.logo}
      />
    </View>
  ) : null;

// Logos are drawn for white, and would get lost on the ticket's background.
const styles = StyleSheet.create({
  tile: { padding: 4, borderRadius: 12, backgroundColor: colors.white },
  logo: { flex: 1, borderRadius: 8 },
});

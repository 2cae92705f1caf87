import { Image, StyleSheet } from 'react-native';
import { colors } from '@/ui/theme/colors';

/** Nothing for an organisation without a logo. */
export const OrganizationLogo = ({ imageUrl, size }: { imageUrl: string | null; size: number }) =>
  imageUrl ? (
    <Image
      aria-hidden
      testID="ticketImage"
      source={{ uri: imageUrl }}
      resizeMode="contain"
      style={[styles.logo, { width: size, height: size }]}
    />
  ) : null;

// Logos are drawn for white, and would get lost on the ticket's background.
const styles = StyleSheet.create({ logo: { borderRadius: 12, backgroundColor: colors.white } });

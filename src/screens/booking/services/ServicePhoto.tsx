import { Image, StyleSheet } from 'react-native';
import { colors } from '@/ui/theme/colors';

/** The round picture of a service's brand. */
export const ServicePhoto = ({ uri, diameter }: { uri?: string | null; diameter: number }) =>
  uri ? (
    <Image
      aria-hidden
      source={{ uri }}
      resizeMode="cover"
      style={[styles.photo, { width: diameter, height: diameter, borderRadius: diameter / 2 }]}
    />
  ) : null;

const styles = StyleSheet.create({ photo: { backgroundColor: colors.white } });

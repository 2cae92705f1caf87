import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { st } from '@/app/texts/st';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';

/** In the place of a list that is on its way. */
export const SearchingPlaceholder = () => (
  <View style={styles.area}>
    <ActivityIndicator color={colors.textDark} />
    <Text variant="secondary">{st.screens.search.searching()}</Text>
  </View>
);

const styles = StyleSheet.create({
  area: { flex: 1, alignItems: 'center', gap: 8, paddingTop: 32, backgroundColor: colors.white },
});

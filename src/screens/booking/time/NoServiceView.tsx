import { StyleSheet, View } from 'react-native';
import { st } from '@/app/texts/st';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';

/** Stands in for the choice of a time when there is nothing to choose. */
export const NoServiceView = () => (
  <View style={styles.screen}>
    <Text textCenter>{st.screens.selectTripTime.noServiceError()}</Text>
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'center', padding: 16, backgroundColor: colors.white },
});

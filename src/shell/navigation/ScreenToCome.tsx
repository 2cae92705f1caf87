import { useNavigation, useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { st } from '@/app/texts/st';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { Text } from '@/ui/text/Text';

/** Stands in for a screen that isn't built yet. */
export const ScreenToCome = () => {
  const navigation = useNavigation();
  const { name } = useRoute();

  return (
    <View style={styles.screen}>
      <Text variant="secondary" testID="screenToCome">
        {name}
      </Text>
      <PrimaryButton title={st.common.accessibilityBackButton()} onPress={navigation.goBack} />
    </View>
  );
};

const styles = StyleSheet.create({ screen: { padding: 16, gap: 16 } });

/*
 * Lays out a title, an explanation and one button, and keeps no state. Its owner tells through the
 * props whether the permission is granted and whether the action is running, and learns of a press
 * through onNext.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { st } from '@/app/texts/st';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';

const texts = st.screens.permissions;

interface Props {
  appName: string;
  isGranted: boolean;
  isBusy: boolean;
  onNext: () => void;
}

export const PermissionsView = ({ appName, isGranted, isBusy, onNext }: Props) => {
  // False adds no colour. Once the permission is granted, title and explanation both turn gray1,
  // while the button stays as it is.
  const color = isGranted && styles.answered;
  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
      <View style={styles.cell}>
        <Text s18 mb8 style={color} accessibilityRole="header">
          {texts.authorizedTitle({ appName })}
        </Text>
        <Text variant="smSecondary" style={color}>
          {texts.authorizedContent()}
        </Text>
      </View>
      <PrimaryButton
        title={texts.authorizedButton()}
        onPress={onNext}
        loading={isBusy}
        testID="enableLocationBtn"
      />
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  screen: { backgroundColor: colors.gray4 },
  content: { padding: 16, gap: 16 },
  cell: { padding: 16, borderRadius: 8, backgroundColor: colors.white },
  answered: { color: colors.gray1 },
});

import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { st } from '@/app/texts/st';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { SettingsList } from '@/ui/settings/SettingsList';
import { SettingsListItemType } from '@/ui/settings/SettingsListItemType';
import { Text } from '@/ui/text/Text';
import { lightColors } from '@/ui/theme/lightColors';
import { useOrganizationTerms } from './useOrganizationTerms';

const TERMS_OF_USE = '1';
const PRIVACY_POLICY = '2';

/** The organisation's terms, which open as web pages. */
export const LegalView = ({
  handleNavigateWebView,
}: {
  handleNavigateWebView: (uri: string) => void;
}) => {
  const { answer: terms, isLoading, isRetrying, refresh } = useOrganizationTerms();

  if (isLoading) return <ActivityIndicator color={lightColors.spinner} style={styles.spinner} />;
  if (!terms) {
    return (
      <View style={styles.missing}>
        <Text variant="lgSecondary">{texts.noTerms()}</Text>
        <PrimaryButton
          title={st.screens.login.retryLabel()}
          onPress={refresh}
          loading={isRetrying}
        />
      </View>
    );
  }
  return (
    <SettingsList
      data={[
        { id: TERMS_OF_USE, title: texts.termsOfUse(), type: SettingsListItemType.List },
        { id: PRIVACY_POLICY, title: texts.privacyPolicy(), type: SettingsListItemType.List },
      ]}
      onPressItem={(id) =>
        handleNavigateWebView(id === TERMS_OF_USE ? terms.termsOfUseUrl : terms.privacyPolicyUrl)
      }
    />
  );
};

const texts = st.screens.legal;

const styles = StyleSheet.create({
  spinner: { marginTop: 40 },
  missing: { padding: 16, gap: 16 },
});

import { observer } from 'mobx-react-lite';
import { ActivityIndicator, FlatList, Image, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Constants } from '@/app/configuration/Constants';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { st } from '@/app/texts/st';
import type { LinkedOrganization, Terms } from '@/domain/records/GlobalApp';
import { DeveloperMenuTouchable } from '@/ui/developer/DeveloperMenuTouchable';
import { SettingsListItem } from '@/ui/settings/SettingsListItem';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';
import { lightColors } from '@/ui/theme/lightColors';
import { LoginTerms } from './LoginTerms';
import { RetryButton } from '@/ui/buttons/RetryButton';
import { useLoginLinks } from './useLoginLinks';
import { usePreLoginChecks } from './usePreLoginChecks';
import { WhitelabelHelper } from './WhitelabelHelper';

interface Props {
  organizations: LinkedOrganization[];
  terms: Terms;
  /** A kept login is being taken up again. */
  isResuming: boolean;
  isRefetching: boolean;
  /** For a rider who was offered no organisation at all. */
  handleRefetch: () => Promise<void>;
  handleOrganizationClick: (id: string) => void;
  handleNavigateDeveloperMenu: () => void;
  handleDeepLinkLoginNavigate: (authOrganization: LinkedOrganization) => void;
}

const texts = st.screens.login;

export const SetOrganizationView = observer((props: Props) => {
  useLoginLinks(props.handleDeepLinkLoginNavigate);
  const { isLoading, isConnected, updateAppAndLogout } = usePreLoginChecks();

  return (
    <SafeAreaView style={styles.screen}>
      {isLoading && <Spinner />}
      {!isLoading && isConnected && <OrganizationList {...props} />}
      {!isLoading && !isConnected && (
        <View style={styles.retry}>
          <RetryButton onRetryPress={updateAppAndLogout} />
        </View>
      )}
      {props.isResuming && (
        <View style={[StyleSheet.absoluteFill, styles.cover]}>
          <Spinner />
        </View>
      )}
    </SafeAreaView>
  );
});

const OrganizationList = observer(
  ({
    organizations,
    terms,
    isRefetching,
    handleRefetch,
    handleOrganizationClick,
    handleNavigateDeveloperMenu,
  }: Props) => {
    const loggedIn = new Set(
      AuthenticatorHelper.getOrgLoginDataList().map(({ organizationId }) => organizationId),
    );
    const termsLine = <LoginTerms terms={terms} containerStyle={styles.terms} />;

    return (
      <FlatList
        data={organizations}
        extraData={loggedIn}
        keyExtractor={({ id }) => id}
        contentContainerStyle={styles.column}
        ListHeaderComponent={
          <View style={styles.text}>
            <DeveloperMenuTouchable handleNavigateDeveloperMenu={handleNavigateDeveloperMenu}>
              <Image
                source={WhitelabelHelper.getLogoSource()}
                style={styles.logo}
                resizeMode="contain"
              />
            </DeveloperMenuTouchable>
            {organizations.length > 0 && (
              <>
                <Text s24 fontBold accessibilityRole="header">
                  {texts.multiOrganizationSelectionQuestion()}
                </Text>
                {termsLine}
              </>
            )}
          </View>
        }
        renderItem={({ item: { id, name } }) => (
          <SettingsListItem
            id={id}
            title={name}
            titleColor={colors.textDark}
            subTitle={loggedIn.has(id) ? texts.loggedIn() : undefined}
            onPressItem={handleOrganizationClick}
          />
        )}
        ListFooterComponent={
          <View style={styles.text}>
            {Constants.SHOW_ALL_ORGANIZATIONS && (
              <>
                <Text s24 fontBold mt24 mb8 accessibilityRole="header">
                  {texts.yarvoRiderTestingTitle()}
                </Text>
                <Text>{texts.yarvoRiderTestingContent()}</Text>
              </>
            )}
            {organizations.length === 0 && (
              <>
                <RetryButton
                  message={st.errors.errorOccurred()}
                  onRetryPress={handleRefetch}
                  isLoading={isRefetching}
                />
                {termsLine}
              </>
            )}
          </View>
        }
      />
    );
  },
);

const Spinner = () => (
  <View style={styles.spinner}>
    <ActivityIndicator size="small" color={lightColors.spinner} />
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  column: { width: '100%', maxWidth: 600, alignSelf: 'center', paddingVertical: 16 },
  text: { paddingHorizontal: 16 },
  logo: { width: 100, minHeight: 80, maxHeight: 100, marginBottom: 16 },
  terms: { justifyContent: 'flex-start', paddingVertical: 16 },
  retry: { flex: 1, justifyContent: 'center', padding: 20 },
  spinner: { flex: 1, justifyContent: 'center' },
  cover: { backgroundColor: 'rgba(255, 255, 255, 0.7)' },
});

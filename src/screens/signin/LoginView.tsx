import { ActivityIndicator, Image, ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import type { LinkedOrganization } from '@/domain/records/GlobalApp';
import { DeveloperMenuTouchable } from '@/ui/developer/DeveloperMenuTouchable';
import { colors } from '@/ui/theme/colors';
import { lightColors } from '@/ui/theme/lightColors';
import { LoginButtons, type LoginButtonsProps } from './LoginButtons';
import { LoginTerms } from './LoginTerms';
import { RetryButton } from '@/ui/buttons/RetryButton';
import { usePreLoginChecks } from './usePreLoginChecks';
import { WhitelabelHelper } from './WhitelabelHelper';

type Props = LoginButtonsProps & {
  authOrganization: LinkedOrganization;
  handleNavigateDeveloperMenu: () => void;
};

export const LoginView = ({
  authOrganization,
  handleNavigateDeveloperMenu,
  ...buttonProps
}: Props) => {
  const { isLoading, isConnected, updateAppAndLogout } = usePreLoginChecks();

  return (
    <SafeAreaView style={styles.screen} testID="loginScreen">
      <ScrollView contentContainerStyle={styles.column}>
        <DeveloperMenuTouchable handleNavigateDeveloperMenu={handleNavigateDeveloperMenu}>
          <Image
            source={WhitelabelHelper.getLogoSource()}
            style={styles.logo}
            resizeMode="contain"
          />
        </DeveloperMenuTouchable>
        <View style={styles.actions}>
          {isLoading && <ActivityIndicator size="small" color={lightColors.spinner} />}
          {!isLoading && isConnected && (
            <>
              <LoginTerms terms={authOrganization} />
              <LoginButtons {...buttonProps} />
            </>
          )}
          {!isLoading && !isConnected && <RetryButton onRetryPress={updateAppAndLogout} />}
        </View>
      </ScrollView>
    </SafeAreaView>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  column: {
    flexGrow: 1,
    width: '100%',
    maxWidth: 500,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 20,
    paddingBottom: 20,
  },
  logo: { width: 250, height: 200, marginTop: 30 },
  actions: { width: '100%' },
});

import { View } from 'react-native';
import { AlertHelper } from '@/app/alerts/AlertHelper';
import { handleAuthError } from '@/app/errors/handleAuthError';
import { Sentry } from '@/app/errors/Sentry';
import { getLoginApi } from '@/app/requests/getLoginApi';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { setSession } from '@/app/signin/setSession';
import { st } from '@/app/texts/st';
import type { LinkedOrganization } from '@/domain/records/GlobalApp';
import { KeyboardSafeScrollView } from '@/ui/guards/KeyboardSafeScrollView';
import { useAction } from '@/ui/state/useAction';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';
import { LoginStyle } from '@/ui/theme/LoginStyle';
import { DeveloperReviewerLoginForm, type TestCredentials } from './DeveloperReviewerLoginForm';

interface Props {
  handleNavigateReplaceRootHome: () => void;
  handleNavigateSetProfile: (params: { isOnboarding: boolean }) => void;
}

export const DeveloperReviewerLoginView = ({
  handleNavigateReplaceRootHome,
  handleNavigateSetProfile,
}: Props) => {
  const { isRunning, run: handlePressConfirm } = useAction(
    async (credentials: TestCredentials) => {
      const organization = AuthenticatorHelper.globalApp?.linkedOrganizations[0];
      if (!organization) {
        AlertHelper.alert('No organization was linked to the app');
        return;
      }

      await signIn(organization, credentials);
      if (AuthenticatorHelper.isFullUser(AuthenticatorHelper.user)) {
        handleNavigateReplaceRootHome();
      } else {
        handleNavigateSetProfile({ isOnboarding: true });
      }
    },
    { onFailure: tellFailure },
  );

  return (
    <KeyboardSafeScrollView scrollViewProps={scrollViewProps}>
      <View style={LoginStyle.cellContainer}>
        <View style={LoginStyle.contentContainer}>
          <Text mv20 mr20>
            {st.screens.developerReviewerLogin.description()}
          </Text>
          <DeveloperReviewerLoginForm
            handlePressConfirm={handlePressConfirm}
            isLoading={isRunning}
          />
        </View>
      </View>
    </KeyboardSafeScrollView>
  );
};

function tellFailure(error: unknown): void {
  Sentry.captureMessage('Reviewer login failed');
  Sentry.setExtra('extra', error);
  handleAuthError(error);
}

async function signIn({ id, apiHost }: LinkedOrganization, credentials: TestCredentials) {
  const { auth } = getLoginApi(apiHost);
  const { userId, token } = await auth.testCredentialsLogin({ ...credentials, organizationId: id });
  // The menu opens for signed-in riders too: what was theirs goes first.
  await AuthenticatorHelper.logout();

  setSession({ userOrgToken: token, userId, regionalHost: apiHost });
  await AuthenticatorHelper.fetchUserData();
  await AuthenticatorHelper.fetchOrganizationData(id);
}

const scrollViewProps = {
  keyboardDismissMode: 'on-drag',
  style: { flex: 1, backgroundColor: colors.gray4 },
} as const;

/*
 * Lets a developer type a host or pick one of the known ones, and switches the app over to it. The
 * known hosts only fill in the field; nothing changes before the confirm button is pressed. That
 * checks the form of the address, stores the host, tries it with a request, and then leaves for
 * the login. If the request fails, the former host is put back.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AlertHelper } from '@/app/alerts/AlertHelper';
import { HostStore } from '@/app/hosts/HostStore';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { st } from '@/app/texts/st';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { SecondaryButton } from '@/ui/buttons/SecondaryButton';
import { FormTextField } from '@/ui/fields/FormTextField';
import { KeyboardSafeScrollView } from '@/ui/guards/KeyboardSafeScrollView';
import { useAction } from '@/ui/state/useAction';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';
import { isHostOrigin } from './isHostOrigin';

const texts = st.screens.developerHostSelect;

/** Chooses the host that knows the app. */
export const DeveloperHostSelectView = observer(
  ({ handleNavigateRootLogin }: { handleNavigateRootLogin: () => void }) => {
    // Kept in lower case here and at each later change, as isHostOrigin accepts no capitals.
    const [hostUrl, setHostUrl] = useState(HostStore.getHost().toLowerCase());
    // A second change meanwhile would take the untried host for the one to go back to.
    const { isRunning: isChanging, run: change } = useAction(async () => {
      const previousHost = HostStore.getHost();
      try {
        // Stored before the request, which gets no host handed over.
        HostStore.setHost(hostUrl);
        await AuthenticatorHelper.fetchGlobalApp();
      } catch (error) {
        HostStore.setHost(previousHost);
        // Thrown on so that useAction learns of the failure, and the steps below are skipped.
        throw error;
      }
      // Reached only when the new host has answered, so a failed try leaves the login data list as
      // it was.
      AuthenticatorHelper.clearOrgLoginDataList();
      handleNavigateRootLogin();
    });

    const handleConfirm = () => {
      // The pattern covers the whole text, so a slash at the end or a blank is enough to be turned
      // down. A port may follow, and plain http passes for localhost alone.
      if (!isHostOrigin(hostUrl)) {
        AlertHelper.alert('The host must be an https address without a path');
        return;
      }

      void change();
    };

    return (
      <KeyboardSafeScrollView scrollViewProps={scrollViewProps}>
        <Text m20>{texts.setHostDescription()}</Text>
        <View style={styles.block}>
          <FormTextField
            fieldKey="developerHost"
            label={texts.hostFieldLabel()}
            keyboardType="url"
            autoCapitalize="none"
            autoCorrect={false}
            placeholder={HostStore.getHost()}
            value={hostUrl}
            onChange={(text) => setHostUrl(text.toLowerCase())}
          />
          <PrimaryButton
            title={st.common.buttonConfirm()}
            onPress={handleConfirm}
            loading={isChanging}
          />
          {HostStore.getPossibleHosts().map((host) => (
            <SecondaryButton
              key={host}
              title={HostStore.isDefaultHost(host) ? texts.defaultHost({ host }) : host}
              onPress={() => setHostUrl(host.toLowerCase())}
            />
          ))}
        </View>
      </KeyboardSafeScrollView>
    );
  },
);

/**
 * Outside the component, so each render hands over the same object.
 */
const scrollViewProps = {
  keyboardDismissMode: 'on-drag',
  style: { flex: 1, backgroundColor: colors.gray4 },
} as const;

const styles = StyleSheet.create({
  block: { gap: 10, padding: 20, paddingTop: 10, backgroundColor: colors.white },
});

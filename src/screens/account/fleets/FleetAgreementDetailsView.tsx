import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { st } from '@/app/texts/st';
import type { UserFleetAgreement } from '@/domain/records/UserFleetAgreement';
import { FleetLogo } from '@/screens/booking/fleets/FleetLogo';
import { CancelButton } from '@/ui/lists/CancelButton';
import { TextButton } from '@/ui/lists/TextButton';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';

interface Props {
  fleet: UserFleetAgreement['fleetStub'];
  isEnding: boolean;
  onEnd: () => void;
  onOpenTerms: (uri: string) => void;
}

export const FleetAgreementDetailsView = observer(
  ({ fleet: { name: fleetName, logoUrl, termsUrl }, isEnding, onEnd, onOpenTerms }: Props) => {
    const orgName = AuthenticatorHelper.organization?.name ?? '';

    return (
      <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
        <FleetLogo logoUrl={logoUrl} />
        <Text variant="title" textCenter>
          {fleetName}
        </Text>
        <Text variant="secondary">{texts.fleetDescription({ orgName, fleetName })}</Text>
        {!!termsUrl && (
          <TextButton
            text={texts.termsAndConditions({ fleetName })}
            textVariant="interactive"
            onPress={() => onOpenTerms(termsUrl)}
          />
        )}
        <View style={styles.button}>
          <CancelButton title={texts.endAgreementButton()} onPress={onEnd} loading={isEnding} />
        </View>
      </ScrollView>
    );
  },
);

const texts = st.screens.fleetAgreementList;

const styles = StyleSheet.create({
  screen: { backgroundColor: colors.white },
  content: { flexGrow: 1, alignItems: 'center', gap: 16, padding: 16, paddingTop: 32 },
  button: { width: '100%', marginTop: 'auto' },
});

import { observer } from 'mobx-react-lite';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { st } from '@/app/texts/st';
import type { UserFleetAgreement } from '@/domain/records/UserFleetAgreement';
import { FleetScreen } from '@/screens/booking/fleets/FleetScreen';
import { CancelButton } from '@/ui/buttons/CancelButton';
import { TextButton } from '@/ui/buttons/TextButton';
import { Text } from '@/ui/text/Text';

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
      <FleetScreen
        logoUrl={logoUrl}
        end={<CancelButton title={texts.endAgreementButton()} onPress={onEnd} loading={isEnding} />}
      >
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
      </FleetScreen>
    );
  },
);

const texts = st.screens.fleetAgreementList;

import { StyleSheet, View } from 'react-native';
import { st } from '@/app/texts/st';
import type { Fleet } from '@/domain/records/Fleet';
import { DecisiveButton } from '@/ui/buttons/DecisiveButton';
import { SecondaryButton } from '@/ui/buttons/SecondaryButton';
import { ProgressBar } from '@/ui/fields/ProgressBar';
import { DecisionGuard } from '@/ui/guards/DecisionGuard';
import { Text } from '@/ui/text/Text';
import { WebColors } from '@/ui/theme/WebColors';
import { FleetScreen } from './FleetScreen';

interface Props {
  fleet: Pick<Fleet, 'name' | 'logoUrl' | 'termsUrl'>;
  progress: { index: number; length: number };
  /** The answer on its way, during which no other is taken. */
  pendingAnswer: boolean | null;
  onAnswer: (agreed: boolean) => void;
  onOpenTerms: (uri: string) => void;
}

const texts = st.screens.fleetAgreementModal;

export const FleetAgreementModalView = ({
  fleet: { name: fleetName, logoUrl, termsUrl },
  progress,
  pendingAnswer,
  onAnswer,
  onOpenTerms,
}: Props) => (
  <FleetScreen
    logoUrl={logoUrl}
    end={
      <>
        <View aria-hidden style={styles.progress}>
          <ProgressBar
            progressPercent={((progress.index + 1) / progress.length) * 100}
            backgroundColor={WebColors.interactiveLowContrast}
            barColor={WebColors.interactivePrimary}
            barHeight={4}
          />
        </View>
        <DecisiveButton
          title={texts.agree()}
          loading={pendingAnswer === true}
          disabled={pendingAnswer === false}
          onPress={() => onAnswer(true)}
        />
        {/* Whoever says so isn't asked again for a month. */}
        <DecisionGuard>
          <SecondaryButton
            title={texts.maybeLater()}
            loading={pendingAnswer === false}
            disabled={pendingAnswer === true}
            onPress={() => onAnswer(false)}
          />
        </DecisionGuard>
      </>
    }
  >
    <Text variant="header" textCenter>
      {texts.descriptionTitle({ fleetName })}
    </Text>
    <Text variant="secondary" textCenter>
      {texts.descriptionText({ fleetName })}
    </Text>
    {!!termsUrl && (
      <Text variant="secondary" textCenter>
        {texts.termsAndConditionsText({ fleetName })}
        <Text variant="interactive" onPress={() => onOpenTerms(termsUrl)}>
          {texts.termsAndConditions({ fleetName })}
        </Text>
        .
      </Text>
    )}
  </FleetScreen>
);

const styles = StyleSheet.create({ progress: { height: 4, marginBottom: 4 } });

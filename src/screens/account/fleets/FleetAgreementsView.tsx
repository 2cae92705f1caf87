import { StyleSheet, View } from 'react-native';
import { st } from '@/app/texts/st';
import type { UserFleetAgreement } from '@/domain/records/UserFleetAgreement';
import { SettingsList } from '@/ui/settings/SettingsList';
import { SettingsListItemType } from '@/ui/settings/SettingsListItemType';
import { FetchFailure } from '@/ui/state/FetchFailure';
import { ScreenSpinner } from '@/ui/state/ScreenSpinner';
import { Text } from '@/ui/text/Text';
import { FleetTile } from './FleetTile';

interface Props {
  agreements: readonly UserFleetAgreement[];
  isLoading: boolean;
  /** Whether the platform has told the agreements at all. */
  hasFetched: boolean;
  onRetry: () => Promise<void>;
  showFleetAgreementDetails: (agreement: UserFleetAgreement) => void;
}

/** The companies whose vehicles may take the rider. */
export const FleetAgreementsView = ({
  agreements,
  isLoading,
  hasFetched,
  onRetry,
  showFleetAgreementDetails,
}: Props) => {
  if (isLoading) return <ScreenSpinner />;
  if (!hasFetched) return <FetchFailure refresh={onRetry} />;

  const agreed = agreements.filter((agreement) => agreement.agreed);
  return (
    <SettingsList
      data={agreed.map(({ id, fleetStub }) => ({
        id,
        title: fleetStub.name,
        type: SettingsListItemType.List,
        iconComponent: <FleetTile {...fleetStub} />,
      }))}
      onPressItem={(id) => {
        const pressed = agreed.find((agreement) => agreement.id === id);
        if (pressed) showFleetAgreementDetails(pressed);
      }}
      listHeaderComponent={
        <View style={styles.padded}>
          <Text>{agreed.length > 0 ? texts.description() : texts.descriptionNoFleets()}</Text>
        </View>
      }
    />
  );
};

const texts = st.screens.fleetAgreementList;

const styles = StyleSheet.create({ padded: { padding: 16 } });

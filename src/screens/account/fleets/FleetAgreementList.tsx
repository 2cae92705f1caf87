import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import type { NoParams } from '@/app/navigation/NoParams';
import { ScreenName } from '@/app/navigation/ScreenName';
import type { UserFleetAgreement } from '@/domain/records/UserFleetAgreement';
import { FleetAgreementListStore } from './FleetAgreementListStore';
import { FleetAgreementsView } from './FleetAgreementsView';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.FleetAgreementList]: NoParams;
    }
  }
}

const { refreshStoreData, loadingStore } = FleetAgreementListStore;

export const FleetAgreementList = observer(() => {
  const navigation = useNavigation();
  useEffect(() => void refreshStoreData(), []);

  const showFleetAgreementDetails = ({ id, fleetStub }: UserFleetAgreement) =>
    navigation.navigate(ScreenName.FleetAgreementsDetails, {
      fleet: { id, data: fleetStub },
      updateFleetAgreementsListCallback: refreshStoreData,
    });

  return (
    <FleetAgreementsView
      agreements={FleetAgreementListStore.userFleetAgreements}
      isLoading={loadingStore.isLoading() ?? true}
      hasFetched={FleetAgreementListStore.hasFetched}
      onRetry={refreshStoreData}
      showFleetAgreementDetails={showFleetAgreementDetails}
    />
  );
});

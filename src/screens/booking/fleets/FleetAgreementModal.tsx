import { useNavigation, useRoute } from '@react-navigation/native';
import type { EstimateStore } from '@/app/booking/EstimateStore';
import { handleSilently } from '@/app/errors/handleSilently';
import type { UserFleetAgreementStore } from '@/app/fleets/UserFleetAgreementStore';
import type { RouteOf } from '@/app/navigation/RouteOf';
import { ScreenName } from '@/app/navigation/ScreenName';
import { answerFleetAgreement } from '@/app/requests/riderRecords';
import { WebViewHelper } from '@/app/requests/WebViewHelper';
import type { Fleet } from '@/domain/records/Fleet';
import { useLeave } from '@/ui/navigation/useLeave';
import { useAction } from '@/ui/state/useAction';
import { FleetAgreementModalView } from './FleetAgreementModalView';

export interface FleetAgreementParams {
  /** By id. Each has a page, in this order. */
  fleets: ReadonlyMap<string, Fleet>;
  /** The page that shows, from 0 on. */
  progress: { index: number; length: number };
  userFleetAgreementStore: UserFleetAgreementStore;
  estimateStore: EstimateStore;
}

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.FleetAgreementModal]: FleetAgreementParams;
    }
  }
}

/** Asks riders whether the vehicles of other companies may take them. */
export const FleetAgreementModal = () => {
  const navigation = useNavigation();
  const leave = useLeave();
  const { params } = useRoute<RouteOf<typeof ScreenName.FleetAgreementModal>>();
  const { fleets, progress, userFleetAgreementStore, estimateStore } = params;

  const nextFleet = async () => {
    // Whoever has left by the phone's back button isn't brought back.
    if (!navigation.isFocused()) return;
    const index = progress.index + 1;
    if (index < progress.length) {
      const next = { ...params, progress: { ...progress, index } };
      navigation.navigate(ScreenName.FleetAgreementModal, next);
      return;
    }
    await userFleetAgreementStore.refreshStoreData();
    estimateStore.clearEstimates();
    leave();
  };

  const { runningWith, run: answer } = useAction(async (agreed: boolean, fleetId: string) => {
    // An answer that doesn't arrive holds nobody up: the platform will want to know it next time.
    await answerFleetAgreement(fleetId, agreed).catch(handleSilently);
    await nextFleet();
  });

  const fleet = [...fleets.values()][progress.index];
  if (!fleet) return null;

  return (
    <FleetAgreementModalView
      // Its button would else take the second tap on the one before it.
      key={fleet.id}
      fleet={fleet}
      progress={progress}
      pendingAnswer={runningWith?.[0] ?? null}
      onAnswer={(agreed) => void answer(agreed, fleet.id)}
      onOpenTerms={(uri) => void WebViewHelper.handleLink({ uri })}
    />
  );
};

import { useRoute } from '@react-navigation/native';
import { askBeforeEnding } from '@/app/alerts/askBeforeEnding';
import type { RouteOf } from '@/app/navigation/RouteOf';
import type { ScreenName } from '@/app/navigation/ScreenName';
import { endFleetAgreement } from '@/app/requests/riderRecords';
import { WebViewHelper } from '@/app/requests/WebViewHelper';
import { st } from '@/app/texts/st';
import type { UserFleetAgreement } from '@/domain/records/UserFleetAgreement';
import { useConfirmAndLeave } from '@/ui/confirmation/useConfirmAndLeave';
import { useAction } from '@/ui/state/useAction';
import { FleetAgreementDetailsView } from './FleetAgreementDetailsView';

interface FleetAgreementParams {
  /** The `id` is the agreement's. */
  fleet: { id: string; data: UserFleetAgreement['fleetStub'] };
  updateFleetAgreementsListCallback: () => unknown;
}

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.FleetAgreementsDetails]: FleetAgreementParams;
    }
  }
}

export const FleetAgreementDetails = () => {
  const { params } = useRoute<RouteOf<typeof ScreenName.FleetAgreementsDetails>>();
  const { fleet, updateFleetAgreementsListCallback } = params;
  const confirmAndLeave = useConfirmAndLeave();

  const ending = useAction(async () => {
    await endFleetAgreement(fleet.data.id);
    void updateFleetAgreementsListCallback();
    await confirmAndLeave(texts.endAgreementConfirmation());
  });

  const askToEnd = () =>
    askBeforeEnding({
      title: texts.endAgreementAlertTitle({ fleetName: fleet.data.name }),
      message: texts.endAgreementAlertText({ fleetName: fleet.data.name }),
      button: texts.endAgreementButton(),
      onConfirm: ending.run,
    });

  return (
    <FleetAgreementDetailsView
      fleet={fleet.data}
      isEnding={ending.isRunning}
      onEnd={askToEnd}
      onOpenTerms={(uri) => void WebViewHelper.handleLink({ uri })}
    />
  );
};

const texts = st.screens.fleetAgreementList;

import { observer } from 'mobx-react-lite';
import type { NoParams } from '@/app/navigation/NoParams';
import type { ScreenName } from '@/app/navigation/ScreenName';
import { ServiceStore } from '@/app/services/ServiceStore';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { st } from '@/app/texts/st';
import type { Rider } from '@/domain/records/Rider';
import { EstimateRiderOptionsForm } from '@/screens/booking/editors/EstimateRiderOptionsForm';
import { getOfferedRiderTypes, getRiderBound } from './offeredDefaults';
import { useSaveDefaults } from './useSaveDefaults';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.EditDefaultRiderOptions]: NoParams;
    }
  }
}

/** Who comes along on every trip. */
export const EditDefaultRiderOptions = observer(() => {
  const { rider } = AuthenticatorHelper;
  return rider && <Form rider={rider} />;
});

const Form = observer(({ rider }: { rider: Rider }) => {
  const defaultRiders = rider.defaultRiders ?? [];
  const { isSaving, save } = useSaveDefaults();
  const services = [...ServiceStore.servicesMap.values()];
  return (
    <EstimateRiderOptionsForm
      serviceRiderTypes={getOfferedRiderTypes(services, defaultRiders)}
      riders={defaultRiders}
      maxRiders={getRiderBound(services)}
      isConfirming={isSaving}
      onSubmit={(riders) =>
        void save({ defaultRiders: riders }, texts.riderPreferencesConfirmation())
      }
    />
  );
});

const texts = st.screens.defaultTripPreferences;

import { observer } from 'mobx-react-lite';
import { parseAccessibilityFeatureMapToArray } from '@/app/booking/accessibilityFeatureCounts';
import type { NoParams } from '@/app/navigation/NoParams';
import type { ScreenName } from '@/app/navigation/ScreenName';
import { ServiceStore } from '@/app/services/ServiceStore';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { st } from '@/app/texts/st';
import type { Rider } from '@/domain/records/Rider';
import { EstimateAccessibilityOptionsForm } from '@/screens/booking/editors/EstimateAccessibilityOptionsForm';
import { getOfferedAccessibilityFeatures } from './offeredDefaults';
import { useSaveDefaults } from './useSaveDefaults';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.EditDefaultAccessibilityOptions]: NoParams;
    }
  }
}

/** What the rider needs on board on every trip. */
export const EditDefaultAccessibilityOptions = observer(() => {
  const { rider } = AuthenticatorHelper;
  return rider && <Form rider={rider} />;
});

const Form = observer(({ rider }: { rider: Rider }) => {
  const defaultAccessibilityFeatures = rider.defaultAccessibilityFeatures ?? [];
  const { isSaving, save } = useSaveDefaults();
  const services = [...ServiceStore.servicesMap.values()];
  return (
    <EstimateAccessibilityOptionsForm
      serviceAccessibilityFeatures={getOfferedAccessibilityFeatures(
        services,
        defaultAccessibilityFeatures,
      )}
      accessibilityFeatures={defaultAccessibilityFeatures}
      isConfirming={isSaving}
      onSubmit={(features) =>
        void save(
          { defaultAccessibilityFeatures: parseAccessibilityFeatureMapToArray(features) },
          texts.accessibilityPreferencesConfirmation(),
        )
      }
    />
  );
});

const texts = st.screens.defaultTripPreferences;

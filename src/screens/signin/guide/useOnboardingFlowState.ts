import { useEffect, useState } from 'react';
import { FeatureFlag } from '@/app/features/FeatureFlag';
import { getOnboarding } from '@/app/requests/riderRecords';
import { ServiceStore } from '@/app/services/ServiceStore';
import { LanguageHelper } from '@/app/texts/LanguageHelper';
import type { Organization } from '@/domain/records/Organization';
import { getDefaultSteps } from './getDefaultSteps';
import type { OnboardingStep } from './OnboardingStep';
import { restructureSteps } from './restructureSteps';

/** The pages to show: the built-in ones, until the organisation's own have come. */
export function useOnboardingFlowState({
  organization,
}: {
  organization: Organization | null;
}): OnboardingStep[] {
  const [steps, setSteps] = useState(() =>
    getDefaultSteps(organization, ServiceStore.isPoolingEnabled),
  );

  useEffect(() => {
    if (!organization?.featureFlags.includes(FeatureFlag.RiderConfigurableOnboarding)) return;

    loadOwnSteps(organization).then(
      (ownSteps) => {
        if (ownSteps.length > 0) setSteps(ownSteps);
      },
      // The built-in pages serve as well.
      () => {},
    );
    // eslint-disable-next-line react-hooks/exhaustive-deps -- Pages must not change under a rider who reads them.
  }, []);

  return steps;
}

async function loadOwnSteps({ defaultLocale }: Organization): Promise<OnboardingStep[]> {
  const { data } = await getOnboarding();
  return restructureSteps(data[0]?.steps ?? [], {
    language: LanguageHelper.getCurrentLanguageCode(),
    defaultLanguage: defaultLocale,
  });
}

/*
 * Keeps two flags that start on, one for the pages before a trip and one for a tooltip. The
 * tooltip depends on its flag alone, while the pages also depend on the organisation's feature
 * flags and on the rider's rides.
 */
import { makeAutoObservable } from 'mobx';
import { FeatureFlag } from '@/app/features/FeatureFlag';
import type { PersistedStore } from '@/app/persistence/PersistedStore';
import { isFlag, valueOf } from '@/app/persistence/storedFields';
import { RequestStore } from '@/app/rides/RequestStore';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';

/** What this device still has to introduce, to whichever rider. */
export class OnboardingStoreClass implements PersistedStore {
  readonly name = 'OnboardingStore';
  readonly storedFields = {
    showFirstOnboarding: valueOf(isFlag),
    showOnboardingTooltip: valueOf(isFlag),
  };

  showFirstOnboarding = true;
  showOnboardingTooltip = true;

  constructor() {
    // `autoBind` lets the methods be handed on as callbacks without losing `this`.
    makeAutoObservable(this, {}, { autoBind: true });
  }

  /** Only a rider who is known to have no completed ride sees the pages before a trip. */
  shouldShowOnboardingBeforeTrip(): boolean {
    const { featureFlags } = AuthenticatorHelper.getOrganization();
    if (featureFlags.includes(FeatureFlag.DisableRiderOnboarding)) return false;

    // Until the rides are loaded, a missing completed ride proves nothing, so the answer stays
    // false.
    return this.showFirstOnboarding && RequestStore.isLoaded && !RequestStore.lastCompletedRequest;
  }

  setOnboardingAsCompleted(): void {
    // No method here turns the flag on again.
    this.showFirstOnboarding = false;
  }

  setShowOnboardingTooltip(isShown: boolean): void {
    this.showOnboardingTooltip = isShown;
  }

  shouldShowOnboardingTooltip(): boolean {
    return this.showOnboardingTooltip;
  }
}

export const OnboardingStore = new OnboardingStoreClass();

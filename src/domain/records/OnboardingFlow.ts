import type { Language } from '@/domain/enumerations/Language';

export type OnboardingFlow = { id: string; steps: OnboardingFlowStep[] };

/** There is one step for each index and language. */
export type OnboardingFlowStep = {
  id: string;
  /** From 0. */
  index: number;
  language: Language;
  title: string;
  text: string;
  imageUrl: string | null;
  imageAltText: string;
};

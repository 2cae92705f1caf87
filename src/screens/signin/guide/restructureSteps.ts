import type { OnboardingFlowStep } from '@/domain/records/OnboardingFlow';
import type { OnboardingStep } from './OnboardingStep';

/**
 * The pages of an organisation's own guide in the rider's language, else in the organisation's.
 * A page in neither is left out.
 */
export function restructureSteps(
  steps: OnboardingFlowStep[],
  { language, defaultLanguage }: { language: string; defaultLanguage: string },
): OnboardingStep[] {
  const positions = [...new Set(steps.map(({ index }) => index))].sort((a, b) => a - b);

  return positions.flatMap((index) => {
    const find = (wanted: string) =>
      steps.find((step) => step.index === index && step.language === wanted);
    const fallback = find(defaultLanguage);
    const step = find(language) ?? fallback;
    if (!step) return [];

    const { id, title, text, imageAltText: altText } = step;
    const uri = step.imageUrl || fallback?.imageUrl;
    return [{ id, title, text, altText, source: uri ? { uri } : undefined }];
  });
}

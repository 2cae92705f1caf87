/*
 * Builds the guide that ships with the app from translated texts and bundled pictures. The
 * organisation gives its name, and pooling decides on the wording of the first page and on whether
 * sharing is explained.
 */
import { st } from '@/app/texts/st';
import { randomUuid } from '@/device/randomUuid';
import type { Organization } from '@/domain/records/Organization';
import type { OnboardingStep } from './OnboardingStep';
// Drawn from the .svg files beside them.
import book from './pictures/book.webp';
import destination from './pictures/destination.webp';
import pickup from './pictures/pickup.webp';
import share from './pictures/share.webp';
import welcome from './pictures/welcome.webp';

const texts = st.screens.onBoarding;

/** The guide of an organisation that has none of its own. */
export function getDefaultSteps(
  organization: Organization | null,
  isPoolingEnabled: boolean,
): OnboardingStep[] {
  // The texts need a name, so without an organisation there are no pages, and the caller has to
  // cope with an empty list.
  if (!organization) return [];

  const brandName = organization.name;
  // Pooling makes five pages; without it the fourth drops out and four remain. The ids are drawn
  // anew at each call, so a caller must keep the result, or React would remount the pages.
  const intro = isPoolingEnabled ? texts.p1Description() : texts.p1DescriptionNoPooling();
  const sharing = [{ source: share, title: texts.p4Title(), text: texts.p4Description() }];
  return [
    { source: welcome, title: texts.p1Title({ brandName }), text: intro },
    { source: book, title: texts.p2Title(), text: texts.p2Description() },
    { source: pickup, title: texts.p3Title(), text: texts.p3Description() },
    ...(isPoolingEnabled ? sharing : []),
    { source: destination, title: texts.p5Title(), text: texts.p5Description({ brandName }) },
  ].map((step) => ({ ...step, id: randomUuid(), altText: step.title }));
}

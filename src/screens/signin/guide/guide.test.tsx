/*
 * Checks the guide from its parts to the whole: how an organisation's own steps are merged by
 * language, how the built-in pages depend on pooling, and how the view swaps one guide for the
 * other and then finishes. The last test holds the server's answer back, so that the swap happens
 * while a later page is in sight.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { runInAction } from 'mobx';
import { ScrollView } from 'react-native';
import { FeatureFlag } from '@/app/features/FeatureFlag';
import { OnboardingStore } from '@/app/onboarding/OnboardingStore';
import * as riderRecords from '@/app/requests/riderRecords';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import type { OnboardingFlowStep } from '@/domain/records/OnboardingFlow';
import type { Organization } from '@/domain/records/Organization';
import { getDefaultSteps } from './getDefaultSteps';
import { OnboardingView } from './OnboardingView';
import { restructureSteps } from './restructureSteps';

const organization = {
  name: 'Pelimo',
  defaultLocale: 'en',
  featureFlags: [FeatureFlag.RiderConfigurableOnboarding],
} as unknown as Organization;

/**
 * The id joins position and language, so '0fr' tells which translation was picked.
 */
const step = (index: number, language: string, imageUrl: string | null = null) =>
  ({ id: `${index}${language}`, index, language, imageUrl }) as OnboardingFlowStep;

test('each page is told in the rider’s language, else in the organisation’s', () => {
  // Page 0 is there in French without a picture and borrows the English one. Page 2 falls back to
  // English, page 3 exists in German alone and is dropped, and page 4 needs no fallback. The steps
  // come unsorted, to show that the index sets the order.
  const pages = restructureSteps(
    [
      step(3, 'de'),
      step(2, 'en', 'two'),
      step(0, 'en', 'zero'),
      step(0, 'fr'),
      step(4, 'fr', 'quatre'),
    ],
    { language: 'fr', defaultLanguage: 'en' },
  );
  expect(pages.map(({ id, source }) => [id, source])).toEqual([
    ['0fr', { uri: 'zero' }],
    ['2en', { uri: 'two' }],
    ['4fr', { uri: 'quatre' }],
  ]);
});

test('rides that nobody shares are not explained', () => {
  // Titles are compared because the ids are random and differ from call to call.
  const getTitles = (isPoolingEnabled: boolean) =>
    getDefaultSteps(organization, isPoolingEnabled).map(({ title }) => title);
  expect(getTitles(true)).toHaveLength(5);
  expect(getTitles(false)).toEqual(getTitles(true).filter((title) => title !== 'Share your ride'));
});

test('the organisation’s own guide takes over; its end leads to what the rider was about to do', async () => {
  // Replaced by the promise's own `resolve`, so that the test chooses when the answer comes.
  let answer = (_: object) => {};
  jest
    .spyOn(riderRecords, 'getOnboarding')
    .mockReturnValue(new Promise((resolve) => (answer = resolve as typeof answer)));
  // Must precede the render: the hook reads the organisation and its feature flag when it mounts.
  runInAction(() => {
    AuthenticatorHelper.organization = organization;
  });
  // Records the order of events, with the state of the guide at the moment `onFinish` runs.
  const calls: string[] = [];
  const isDone = () => (OnboardingStore.showFirstOnboarding ? 'unfinished' : 'finished');
  render(
    <OnboardingView
      onFinish={() => calls.push(isDone(), 'search')}
      handleDismiss={() => calls.push('back')}
    />,
  );
  // The rider has turned two pages when it comes.
  const swiper = screen.UNSAFE_getAllByType(ScrollView)[0]!;
  // The swiper ignores scrolling while its width is 0, so the layout comes first. Then 600 / 300 =
  // 2 puts the third page in sight.
  fireEvent(swiper, 'layout', { nativeEvent: { layout: { width: 300, height: 600 } } });
  fireEvent.scroll(swiper, { nativeEvent: { contentOffset: { x: 600, y: 0 } } });
  await act(async () => answer({ data: [{ steps: [step(0, 'en')] }] }));

  // The new guide has one page, which is first and last at once. Had the old page number survived,
  // it would point past the end.
  expect(screen.queryByText('Next')).toBeNull();
  fireEvent.press(screen.getByText('Ready to start'));
  expect(calls).toEqual(['finished', 'search', 'back']);
});

import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { observable, runInAction } from 'mobx';
import { EstimateStore } from '@/app/booking/EstimateStore';
import type { ServiceEstimate } from '@/app/booking/ServiceEstimate';
import { JourneyStore } from '@/app/journeys/JourneyStore';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import type { EstimateService } from '@/domain/records/EstimateService';
import type { Journey } from '@/domain/records/Journey';
import type { Organization } from '@/domain/records/Organization';
import { estimateJourney } from '../journeys/estimateJourney';
import { findOutAboutQuestions } from '../questions/requestCustomFields';
import { BookButton } from './BookButton';

const mockNavigateToScreen = jest.fn();
let mockIsFocused = true;
jest.mock('@/ui/navigation/useNavigateToScreen', () => ({
  useNavigateToScreen: () => mockNavigateToScreen,
}));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ isFocused: () => mockIsFocused }),
}));
jest.mock('../questions/requestCustomFields');
jest.mock('../journeys/estimateJourney');

const RIDE = { serviceName: 'Flex', fare: { cost: 0, total: 0 } } as unknown as ServiceEstimate;
const IN_TIME = { id: 'bus', legs: [{ mode: 'bus', startTs: Infinity }] } as Journey;
const MISSED = { id: 'bus', legs: [{ mode: 'walk' }, { mode: 'bus', startTs: 0 }] } as Journey;
const handleRefresh = jest.fn(async () => {});

/** Draws the button for what is chosen; there are two services and a bus. */
async function draw(selectedRideOptionId: string, bus = IN_TIME) {
  const estimateStore = new EstimateStore();
  const hub = observable({
    selectedRideOptionId,
    chooseRideOption: (id: string) => runInAction(() => (hub.selectedRideOptionId = id)),
  });
  runInAction(() => {
    AuthenticatorHelper.organization = { featureFlags: ['multimodal'] } as unknown as Organization;
    JourneyStore.journeyEstimates = [bus];
    estimateStore.estimateServices = ['a', 'b'].map(
      (serviceId) => ({ serviceId }) as EstimateService,
    );
    for (const id of ['a', 'b']) estimateStore.estimateResponseMap.set(id, RIDE);
  });
  const build = (estimateInput: object) => (
    <BookButton
      {...{ hub, estimateStore, estimateInput, handleRefresh }}
      confirmServicePathname="/confirm"
    />
  );
  const { rerender } = await render(build({}));
  return { hub, changeTrip: (input: object) => rerender(build(input)) };
}

beforeEach(() => {
  jest.clearAllMocks();
  mockIsFocused = true;
});

test.each([
  { id: 'a', meanwhile: 'does nothing', leadsTo: '/confirm' },
  { id: 'bus', meanwhile: 'does nothing', leadsTo: '/journey' },
  { id: 'a', meanwhile: 'taps another row', leadsTo: 'nowhere' },
  { id: 'bus', meanwhile: 'taps another row', leadsTo: 'nowhere' },
  { id: 'a', meanwhile: 'opens a setting of the trip', leadsTo: 'nowhere' },
  { id: 'bus', meanwhile: 'pays in another way', leadsTo: 'nowhere' },
])('a late answer about $id leads a rider who $meanwhile: $leadsTo', async (row) => {
  const answers: (() => void)[] = [];
  const answerLater = <T,>(answer: T) =>
    new Promise<T>((resolve) => answers.push(() => resolve(answer)));
  jest.mocked(findOutAboutQuestions).mockImplementation(() => answerLater(false));
  jest.mocked(estimateJourney).mockImplementation((journey) => answerLater(journey));

  const { hub, changeTrip } = await draw(row.id);
  await fireEvent.press(screen.getByRole('button'));

  if (row.meanwhile === 'taps another row') await act(() => hub.chooseRideOption('b'));
  if (row.meanwhile === 'opens a setting of the trip') mockIsFocused = false;
  if (row.meanwhile === 'pays in another way') await changeTrip({ paymentMethodId: 'card' });
  await act(async () => answers.forEach((answer) => answer()));
  expect(mockNavigateToScreen.mock.lastCall?.[0] ?? 'nowhere').toBe(row.leadsTo);
});

test('a bus that has left doesn’t open: others are looked for', async () => {
  await draw('bus', MISSED);
  await fireEvent.press(screen.getByRole('button'));
  expect(handleRefresh).toHaveBeenCalledTimes(1);
  expect(estimateJourney).not.toHaveBeenCalled();
});

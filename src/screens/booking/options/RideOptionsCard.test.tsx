import { render, screen } from '@testing-library/react-native';
import { runInAction } from 'mobx';
import { EstimateInputStore } from '@/app/booking/EstimateInputStore';
import { EstimateStore } from '@/app/booking/EstimateStore';
import { JourneyStore } from '@/app/journeys/JourneyStore';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import type { EstimateService } from '@/domain/records/EstimateService';
import type { Journey } from '@/domain/records/Journey';
import type { Organization } from '@/domain/records/Organization';
import type { PartnerCost } from '@/domain/records/PartnerCost';
import type { Rider } from '@/domain/records/Rider';
import { RideOptionsCardBody } from './RideOptionsCard';
import type { RideOptionsHub } from './RideOptionsLoader';

jest.mock('@/ui/navigation/useNavigateToScreen', () => ({ useNavigateToScreen: () => () => {} }));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({}),
}));

const SERVICE = {
  ...{ serviceId: 'a', serviceName: 'Flex' },
  ...{ serviceRiderTypes: [], serviceAccessibilityFeatures: [] },
} as unknown as EstimateService;
const BUS = {
  ...{ id: 'bus', legs: [{ mode: 'bus', routeShortName: '14' }] },
  ...{ scheduledStartTs: 0, scheduledMaxStartTs: 0, scheduledEndTs: 600, scheduledMaxEndTs: 600 },
} as Journey;
const PASS: PartnerCost = {
  ride_type: 'lyft',
  estimated_cost_cents_min: 900,
  estimated_cost_cents_max: 1100,
  estimated_duration_seconds: 60,
};

const draw = (selectedRideOptionId: string, costs: PartnerCost[], journeys: Journey[]) => {
  const estimateStore = new EstimateStore();
  const estimateInputStore = new EstimateInputStore();
  runInAction(() => {
    AuthenticatorHelper.organization = {
      timezone: 'UTC',
      featureFlags: ['multimodal', 'lyftPassLink'],
    } as unknown as Organization;
    AuthenticatorHelper.optimisticallyUpdateRider({ id: 'rider' } as Rider);
    JourneyStore.journeyEstimates = journeys;
    estimateInputStore.setEstimateInput({});
    estimateStore.estimateServices = [SERVICE];
    estimateStore.estimateResponseMap.set('a', null);
    estimateStore.lyftEstimates = costs;
    estimateStore.estimateError = Object.assign(new Error('Closed.'), {
      name: 'RequestNotInServiceHoursError',
    });
  });
  return render(
    <RideOptionsCardBody
      hub={{ selectedRideOptionId } as RideOptionsHub}
      estimateStore={estimateStore}
      estimateInputStore={estimateInputStore}
      confirmServicePathname="/"
      handleBackPress={() => {}}
      handleRetry={async () => {}}
      handleRefresh={async () => {}}
    />,
  );
};

test.each([
  { found: 'a bus', selected: 'bus', costs: [], journeys: [BUS], rows: 1, next: 'Select Transit' },
  {
    found: 'the partner',
    selected: 'Lyft',
    costs: [PASS],
    journeys: [],
    // The closed service tells so beside it.
    rows: 2,
    next: 'Select Lyft Pass',
  },
  {
    found: 'the partner beside a bus',
    selected: 'Lyft',
    costs: [PASS],
    journeys: [BUS],
    rows: 3,
    next: 'Select Lyft Pass',
  },
  { found: 'nothing', selected: '', costs: [], journeys: [], rows: 0, next: 'Next' },
  {
    found: 'something to choose',
    selected: '',
    costs: [PASS],
    journeys: [BUS],
    rows: 3,
    next: 'Next',
  },
])('riders of a closed service find $found, and when it runs again', async (row) => {
  await draw(row.selected, row.costs, row.journeys);
  expect(screen.queryAllByRole('radio')).toHaveLength(row.rows);
  expect(screen.getByText('Outside of service hours')).toBeOnTheScreen();
  // Else nobody could plan a ride for when it does.
  expect(screen.getByTestId('scheduleRequestIconAction')).toBeEnabled();
  const button = screen.getByRole('button', { name: row.next });
  if (row.selected) expect(button).toBeEnabled();
  else expect(button).toBeDisabled();
});

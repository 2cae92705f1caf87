import { render, screen, within } from '@testing-library/react-native';
import { FeatureFlag } from '@/app/features/FeatureFlag';
import { ServiceStore } from '@/app/services/ServiceStore';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import type { Organization } from '@/domain/records/Organization';
import type { Request } from '@/domain/records/Request';
import type { Stop } from '@/domain/records/Stop';
import { RequestTimeline } from './RequestTimeline';
import { Timeline } from './Timeline';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({}),
}));

const allow = (...featureFlags: string[]) => {
  AuthenticatorHelper.organization = { featureFlags } as Organization;
};

const readEntries = () =>
  screen.getAllByTestId('timelineEntry').map((entry) =>
    within(entry)
      .getAllByText(/./)
      .map((text) => text.props.children),
  );

const ride = {
  requestedPickupAddress: 'My door',
  scheduledPickupAddress: 'My door',
  requestedDropoffAddress: 'Work',
  scheduledDropoffAddress: 'Work',
  scheduledPickupStopId: 'long',
  scheduledDropoffStopId: 'short',
  pickupNotes: 'Ring twice',
} as Request;

beforeAll(() => {
  ServiceStore.stopsInAvailableZones = [
    { id: 'long', description: 'North side' },
    { id: 'short', description: '-' },
  ] as Stop[];
});
beforeEach(() => allow(FeatureFlag.LocationNotes));

test('a ride from door to door has two places', async () => {
  await render(<RequestTimeline request={ride} />);
  expect(readEntries()).toEqual([
    ['Pickup', 'My door - North side', 'Ring twice'],
    ['Dropoff', 'Work'],
  ]);
});

test('a ride with a walk at each end has four', async () => {
  allow(FeatureFlag.LocationNotes, FeatureFlag.DisableLocationNotesInDodudEru);
  const request = { ...ride, scheduledPickupAddress: 'Corner', scheduledDropoffAddress: 'Gate' };
  await render(<RequestTimeline request={request} />);
  expect(readEntries()).toEqual([
    ['Leave', 'My door'],
    ['Pickup', 'Corner - North side'],
    ['Dropoff', 'Gate'],
    ['Arrive', 'Work'],
  ]);
});

test('a pickup elsewhere that nobody can name is told as the requested one', async () => {
  await render(
    <Timeline
      isPickupDifferentFromStart
      scheduledPickupAddress="Corner"
      requestedPickupAddressText="from My door"
    />,
  );
  expect(readEntries()[0]).toEqual(['Pickup', 'from My door']);
});

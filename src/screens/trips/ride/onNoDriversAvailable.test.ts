import { RequestStore } from '@/app/rides/RequestStore';
import type { Request } from '@/domain/records/Request';
import { RequestCompletionAlerts } from '../RequestCompletionAlerts';
import { onNoDriversAvailable } from './onNoDriversAvailable';

const steps: unknown[] = [];
jest.spyOn(RequestCompletionAlerts, 'showImmediateNDAAlert').mockImplementation((onRead) => {
  steps.push('gone at once');
  onRead?.();
});

test.each([
  { selected: 'a', estimateId: 'a', expected: ['back', 'gone at once'], leftToTell: [] },
  { selected: 'b', estimateId: 'a', expected: ['home'], leftToTell: ['ride'] },
  { selected: null, estimateId: null, expected: ['home'], leftToTell: ['ride'] },
])('selected $selected, booked at $estimateId', (row) => {
  const { selected, estimateId, expected, leftToTell } = row;
  steps.length = 0;
  RequestStore.awaitRides([{ id: 'ride', requestedPickupTs: 1_800_000_000 }]);
  const request = { id: 'ride', estimateId } as Request;
  onNoDriversAvailable(
    request,
    selected,
    () => steps.push('back'),
    () => steps.push('home'),
  );
  expect(steps).toEqual(expected);
  expect(RequestStore.awaitedIds).toEqual(leftToTell);
});

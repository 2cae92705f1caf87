import type { Request } from '@/domain/records/Request';
import { RequestCompletionAlerts } from '../RequestCompletionAlerts';
import { onNoDriversAvailable } from './onNoDriversAvailable';

const steps: unknown[] = [];
jest
  .spyOn(RequestCompletionAlerts, 'showImmediateNDAAlert')
  .mockImplementation(() => void steps.push('gone at once'));

test.each([
  { selected: 'a', estimateId: 'a', expected: ['back', 'gone at once'] },
  { selected: 'b', estimateId: 'a', expected: ['home'] },
  { selected: null, estimateId: null, expected: ['home'] },
])('selected $selected, booked at $estimateId', ({ selected, estimateId, expected }) => {
  steps.length = 0;
  const request = { id: 'ride', estimateId } as Request;
  onNoDriversAvailable(
    request,
    selected,
    () => steps.push('back'),
    () => steps.push('home'),
  );
  expect(steps).toEqual(expected);
});

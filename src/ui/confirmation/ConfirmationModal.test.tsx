import { act, render, screen } from '@testing-library/react-native';
import { observer } from 'mobx-react-lite';
import { ConfirmationModal } from './ConfirmationModal';
import {
  type ConfirmationParams,
  ConfirmationModalStore,
  DEFAULT_PARAMS,
} from './ConfirmationModalStore';
import { showConfirmation } from './showConfirmation';

const Root = observer(() => (
  <ConfirmationModal open={ConfirmationModalStore.open} {...ConfirmationModalStore.params} />
));

const show = (params: Partial<ConfirmationParams>) => {
  const done = jest.fn();
  act(() => void showConfirmation(params).then(done));
  return done;
};
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

beforeEach(() => {
  jest.useFakeTimers();
});
afterEach(() => {
  jest.useRealTimers();
});

test('a confirmation shows for 1500 ms, ends the wait of its caller and fades out', async () => {
  render(<Root />);
  expect(screen.queryByTestId('confirmationModal')).toBeNull();

  const done = show({ text: 'Saved' });
  await pass(1499);
  expect(screen.getByRole('header', { name: 'Saved' })).toBeTruthy();
  expect(done).not.toHaveBeenCalled();

  await pass(1);
  expect(done).toHaveBeenCalled();
  expect(screen.getByText('Saved')).toBeTruthy();
  await pass(200);
  expect(screen.queryByTestId('confirmationModal')).toBeNull();
});

test('a confirmation that comes while the last one fades stays', async () => {
  render(<Root />);
  show({ text: 'First' });
  await pass(1600);
  show({ text: 'Second' });
  await pass(1400);
  expect(screen.getByText('Second')).toBeTruthy();
  await pass(100);
  await pass(200);
  expect(screen.queryByTestId('confirmationModal')).toBeNull();
});

test('a second call replaces the text at once and closes with the first', async () => {
  show({ text: 'First', viewMode: 'half' });
  await pass(1000);
  show({ text: 'Second' });
  expect(ConfirmationModalStore.params).toEqual({ ...DEFAULT_PARAMS, text: 'Second' });
  await pass(500);
  expect(ConfirmationModalStore.open).toBe(false);
  await pass(1000);
});

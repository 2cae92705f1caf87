import { fireEvent, render, screen } from '@testing-library/react-native';
import { screenReader } from '@/device/screenReader';
import { ErrorSummary } from './ErrorSummary';

const focus = jest.spyOn(screenReader, 'focus').mockImplementation();
const fields = new Map([
  ['name', { label: 'Name' }],
  ['email', { label: 'Email' }],
]);
const both = { name: 'Name is required', email: 'Your email is not valid' };

const layOut = () =>
  fireEvent(screen.getByTestId('errorSummary'), 'layout', { nativeEvent: { layout: { y: 300 } } });

test('riders are taken to new errors, and left alone while they mend them', () => {
  const bringIntoSight = jest.fn();
  const summary = { fields, onNewErrors: bringIntoSight };
  const { rerender } = render(<ErrorSummary {...summary} errors={both} />);
  layOut();
  expect(focus).toHaveBeenCalledTimes(1);
  expect(screen.getByText('There are 2 errors in this form:')).toBeTruthy();

  rerender(<ErrorSummary {...summary} errors={{ email: both.email }} />);
  layOut();
  expect(focus).toHaveBeenCalledTimes(1);
  expect(screen.getByText('There is an error in this form:')).toBeTruthy();
  expect(screen.getByText('• Email: Your email is not valid')).toBeTruthy();

  rerender(<ErrorSummary {...summary} errors={{}} />);
  expect(screen.queryByTestId('errorSummary')).toBeNull();
  rerender(<ErrorSummary {...summary} errors={{ email: both.email }} />);
  layOut();
  expect(focus).toHaveBeenCalledTimes(2);
  expect(bringIntoSight.mock.calls).toEqual([[300], [300]]);
});

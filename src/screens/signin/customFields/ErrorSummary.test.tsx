/*
 * Follows one summary through four sets of errors and counts how often the screen reader's focus
 * is asked for. The test renderer measures nothing, so `layOut` sends the layout event by hand
 * after a render that shows the summary.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { screenReader } from '@/device/screenReader';
import { ErrorSummary } from './ErrorSummary';

const focus = jest.spyOn(screenReader, 'focus').mockImplementation();
const fields = new Map([
  ['name', { label: 'Name' }],
  ['email', { label: 'Email' }],
]);
const both = { name: 'Name is required', email: 'Your email is not valid' };

const layOut = () => fireEvent(screen.getByTestId('errorSummary'), 'layout');

test('the screen reader is taken to new errors, and left alone while the rider mends them', () => {
  const { rerender } = render(<ErrorSummary fields={fields} errors={both} />);
  layOut();
  expect(focus).toHaveBeenCalledTimes(1);
  expect(screen.getByText('There are 2 errors in this form:')).toBeTruthy();

  // Two errors shrink to one while the summary stays on screen, so the count must remain 1.
  rerender(<ErrorSummary fields={fields} errors={{ email: both.email }} />);
  layOut();
  expect(focus).toHaveBeenCalledTimes(1);
  expect(screen.getByText('There is an error in this form:')).toBeTruthy();
  expect(screen.getByText('• Email: Your email is not valid')).toBeTruthy();

  // With no errors the summary disappears; the same single error counts as new afterwards, which
  // brings the count to 2.
  rerender(<ErrorSummary fields={fields} errors={{}} />);
  expect(screen.queryByTestId('errorSummary')).toBeNull();
  rerender(<ErrorSummary fields={fields} errors={{ email: both.email }} />);
  layOut();
  expect(focus).toHaveBeenCalledTimes(2);
});

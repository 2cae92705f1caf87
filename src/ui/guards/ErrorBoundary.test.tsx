import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import * as errors from '@/app/errors/captureError';
import { ErrorBoundary } from './ErrorBoundary';

test('a piece that fails to draw is reported and disappears alone', () => {
  const captureError = jest.spyOn(errors, 'captureError').mockImplementation(() => {});
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const failure = new Error('No such stop');
  const Marker = () => {
    throw failure;
  };
  const map = (
    <>
      <Text>Map</Text>
      <ErrorBoundary>
        <Marker />
      </ErrorBoundary>
    </>
  );

  const { rerender } = render(map);
  rerender(map);
  expect(screen.getByText('Map')).toBeTruthy();
  expect(captureError.mock.calls).toEqual([[failure]]);
});

import { Alert, AppState } from 'react-native';
import { showAlert } from './alerts';

test('an alert that comes up while another app shows waits for the rider, and shows once', () => {
  const show = jest.spyOn(Alert, 'alert').mockReturnValue();
  const listeners = new Set<(state: 'active' | 'background') => void>();
  const change = (state: 'active' | 'background') => {
    AppState.currentState = state;
    [...listeners].forEach((listener) => listener(state));
  };
  jest.mocked(AppState).addEventListener.mockImplementation((_, listener) => {
    listeners.add(listener);
    return { remove: () => listeners.delete(listener) } as never;
  });

  change('active');
  showAlert('At once');
  change('background');
  showAlert('Later');
  const shown = () => show.mock.calls.map(([title]) => title);
  expect(shown()).toEqual(['At once']);
  change('active');
  change('background');
  change('active');
  expect(shown()).toEqual(['At once', 'Later']);
});

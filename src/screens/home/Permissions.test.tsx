/*
 * Presses the button of the permissions screen and looks at where it leads. Whatever the rider
 * answers, the home hub follows, with one alert unless the permission was granted; a session that
 * changes during the request stops the navigation.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AlertHelper } from '@/app/alerts/AlertHelper';
import { LocationStore } from '@/app/location/LocationStore';
import { ScreenName } from '@/app/navigation/ScreenName';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { locationService } from '@/device/locationService';
import { Permissions } from './Permissions';

/**
 * Jest moves the mock calls above this line. The mock prefix lets a factory name the variable,
 * which is read only when useNavigation runs, after it has been set.
 */
const mockNavigate = jest.fn();
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ navigate: mockNavigate }),
}));
jest.mock('@/device/locationService', () => ({
  locationService: {
    getPermission: async () => ({ granted: false, canAskAgain: false }),
    requestPermission: jest.fn(),
    isSwitchedOn: async () => true,
  },
}));
jest.mock('@/app/alerts/AlertHelper', () => ({ AlertHelper: { alert: jest.fn() } }));

// Clears the recorded calls but not the implementations, so each test sets its own answer for
// requestPermission.
beforeEach(() => jest.clearAllMocks());
afterEach(() => LocationStore.clear());

test.each([
  { what: 'refuses', answer: async () => ({ granted: false, canAskAgain: false }), alerts: 1 },
  { what: 'can’t be asked', answer: () => Promise.reject(new Error('No dialog')), alerts: 1 },
  { what: 'agrees', answer: async () => ({ granted: true, canAskAgain: true }), alerts: 0 },
])('a rider who $what goes on to the home hub', async ({ answer, alerts }) => {
  jest.mocked(locationService).requestPermission.mockImplementation(answer);
  await render(<Permissions />);
  await act(async () => fireEvent.press(screen.getByTestId('enableLocationBtn')));
  expect(mockNavigate).toHaveBeenCalledWith(ScreenName.RootHome, {});
  expect(AlertHelper.alert).toHaveBeenCalledTimes(alerts);
});

test('a sign-in that ended while the phone asked isn’t led back to the home hub', async () => {
  jest.mocked(locationService).requestPermission.mockImplementation(async () => {
    // Changes the token after the press has begun the session and before the answer is in. The
    // permission is granted, so only the session check can hold back the navigation.
    AuthenticatorHelper.setUserOrgToken('another');
    return { granted: true, canAskAgain: true };
  });
  await render(<Permissions />);
  await act(async () => fireEvent.press(screen.getByTestId('enableLocationBtn')));
  expect(mockNavigate).not.toHaveBeenCalled();
});

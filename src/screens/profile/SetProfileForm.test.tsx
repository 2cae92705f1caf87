import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { runInAction } from 'mobx';
import { AlertHelper } from '@/app/alerts/AlertHelper';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { UserMeErrorTypes } from '@/app/signin/UserMeErrorTypes';
import { UserMeHelper } from '@/app/signin/UserMeHelper';
import type { Rider } from '@/domain/records/Rider';
import { showConfirmation } from '@/ui/confirmation/showConfirmation';
import { openHome } from '@/screens/signin/openSignedInApp';
import { SetProfileForm } from './SetProfileForm';

const mockNavigation = { goBack: jest.fn(), isFocused: () => true };
const mockParams: { isOnboarding: boolean; onDone?: () => void } = { isOnboarding: true };
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => mockNavigation,
  useRoute: () => ({ params: mockParams }),
}));
jest.mock('@/screens/signin/openSignedInApp', () => ({ openHome: jest.fn() }));
jest.mock('@/ui/confirmation/showConfirmation', () => ({ showConfirmation: jest.fn() }));
const alert = jest.spyOn(AlertHelper, 'alert').mockImplementation();
const update = jest.spyOn(UserMeHelper, 'updateUserProfile');

beforeEach(() => {
  jest.clearAllMocks();
  runInAction(() => {
    AuthenticatorHelper.rider = { id: '1', firstName: 'Ada', lastName: 'Berg' } as Rider;
  });
});

const photo = { uri: 'file:///photo.jpg', name: 'photo.jpg', type: 'image/jpeg' };
const save = async () => {
  render(<SetProfileForm handlePressProfileImage={() => {}} getPhotoData={async () => photo} />);
  await act(async () => {});
  await act(async () => fireEvent.press(screen.getByTestId('customFieldBtn')));
};

test.each([true, false])('a saved profile leads on; while onboarding (%s) to home', async (is) => {
  const steps: string[] = [];
  mockParams.isOnboarding = is;
  mockParams.onDone = () => steps.push('done');
  jest.mocked(openHome).mockImplementation(() => void steps.push('home'));
  mockNavigation.goBack.mockImplementation(() => steps.push('back'));
  update.mockResolvedValue();

  await save();
  expect(update).toHaveBeenCalledWith(expect.objectContaining({ firstName: 'Ada' }), photo);
  expect(steps).toEqual([is ? 'home' : 'back', 'done']);
});

test.each([
  {
    failure: new Error('Ask support', {
      cause: UserMeErrorTypes.DisableUpdatingDefaultProfileFields,
    }),
    told: 'Ask support',
  },
  {
    failure: Object.assign(new Error('Network Error'), { request: {} }),
    told: 'Cannot reach network. Please try again.',
  },
])('a profile that was not saved stays, and the rider hears "$told"', async ({ failure, told }) => {
  update.mockRejectedValue(failure);
  await save();
  expect(alert.mock.calls.map(([, message]) => message)).toEqual([told]);
  expect(showConfirmation).not.toHaveBeenCalled();
  expect(screen.getByTestId('customFieldBtn')).toBeEnabled();
});

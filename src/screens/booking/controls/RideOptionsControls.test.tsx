import { fireEvent, render, screen } from '@testing-library/react-native';
import { runInAction } from 'mobx';
import { EstimateInputStore } from '@/app/booking/EstimateInputStore';
import { EstimateStore } from '@/app/booking/EstimateStore';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import type { EstimateService } from '@/domain/records/EstimateService';
import type { Rider } from '@/domain/records/Rider';
import { RideOptionsControls } from './RideOptionsControls';

const mockNavigate = jest.fn();
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ navigate: mockNavigate }),
}));

const SERVICE = {
  serviceRiderTypes: [],
  serviceAccessibilityFeatures: [],
} as unknown as EstimateService;

test('what no service takes can be taken back', async () => {
  AuthenticatorHelper.optimisticallyUpdateRider({} as Rider);
  const estimateStore = new EstimateStore();
  const estimateInputStore = new EstimateInputStore();
  runInAction(() => {
    estimateStore.estimateServices = [SERVICE];
    estimateInputStore.setEstimateInput({
      requestedPickupTs: 1,
      riders: [{ type: 'senior', count: 2 }],
      accessibilityFeatures: { walker: 1, bike: 0 },
    });
  });
  await render(
    <RideOptionsControls
      estimateStore={estimateStore}
      estimateInputStore={estimateInputStore}
      estimatesUserInput={estimateInputStore.getEstimateInput()}
      selectedService={null}
      isJourneySelected={false}
      isDisabled={false}
    />,
  );
  expect(screen.getByTestId('scheduleRequestIconAction')).toBeOnTheScreen();
  await fireEvent.press(screen.getByTestId('ridersIconAction'));
  expect(mockNavigate.mock.lastCall[1].serviceRiderTypes).toEqual(['adult', 'senior']);
  await fireEvent.press(screen.getByTestId('accessibilityIconAction'));
  expect(mockNavigate.mock.lastCall[1].serviceAccessibilityFeatures).toEqual(['walker']);
});

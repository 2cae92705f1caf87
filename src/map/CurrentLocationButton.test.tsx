import { fireEvent, render, screen } from '@testing-library/react-native';
import { runInAction } from 'mobx';
import { Dimensions, View } from 'react-native';
import { LocationStore } from '@/app/location/LocationStore';
import type { MapHandle } from '@/device/map/MapView.types';
import { CurrentLocationButton } from './CurrentLocationButton';

test('the region asked for is centred on the rider, and the map hears what is covered', () => {
  const { height } = Dimensions.get('window');
  const bottom = height - 300;
  Object.assign(View.prototype, { getBoundingClientRect: () => ({ bottom }) });
  runInAction(() => {
    LocationStore.locationPermissionResult = { granted: true, canAskAgain: true };
    LocationStore.currentLocation = {
      coords: { latitude: 1, longitude: 2, accuracy: 1 },
      timestamp: 0,
    };
  });
  const animateToRegion = jest.fn();
  const mapRef = { current: { animateToRegion } as unknown as MapHandle };
  render(<CurrentLocationButton mapRef={mapRef} latitudeDelta={0.01} />);
  fireEvent.press(screen.getByRole('button'));
  expect(animateToRegion.mock.lastCall).toMatchObject([
    { latitude: 1, longitude: 2, latitudeDelta: 0.01 },
    undefined,
    300,
  ]);
});

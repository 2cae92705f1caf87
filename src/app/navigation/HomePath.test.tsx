import { act, render } from '@testing-library/react-native';
import { type Location, MemoryRouter, useLocation } from 'react-router';
import { HomePath } from './HomePath';
import { Pathname } from './Pathname';
import { StableNavigateContextProvider } from './StableNavigateContext';

test('the end of a session leads home, and no step back leads to the old rider’s way', async () => {
  const places: Location[] = [];
  const Place = () => {
    places.push(useLocation());
    return null;
  };
  await render(
    <MemoryRouter future={{ v7_startTransition: true, v7_relativeSplatPath: true }}>
      <StableNavigateContextProvider>
        <Place />
      </StableNavigateContextProvider>
    </MemoryRouter>,
  );

  await act(() => HomePath.navigate?.(Pathname.Search, { replace: true }));
  await act(() => HomePath.navigate?.(Pathname.RideOptions, { state: { estimateInput: {} } }));
  await act(() => HomePath.clear());
  expect(places.at(-1)).toMatchObject({ pathname: '/', state: null });
  await act(() => HomePath.navigate?.(-1));
  expect(places.at(-1)).toMatchObject({ pathname: '/', state: null });
});

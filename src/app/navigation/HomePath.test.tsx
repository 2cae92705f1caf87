/*
 * Drives the mounted home router through the static navigate function and records each location
 * that a child renders with, so that the last one shows where the rider stands after the path is
 * cleared.
 */
import { act, render } from '@testing-library/react-native';
import { type Location, useLocation } from 'react-router';
import { HomeRouter } from './HomeRouter';
import { HomePath } from './HomePath';
import { Pathname } from './Pathname';

test('the end of a session leads home, and no step back leads to the old rider’s way', async () => {
  const places: Location[] = [];
  const Place = () => {
    places.push(useLocation());
    return null;
  };
  await render(
    <HomeRouter>
      <Place />
    </HomeRouter>,
  );

  await act(() => HomePath.navigate?.(Pathname.Search, { replace: true }));
  await act(() => HomePath.navigate?.(Pathname.RideOptions, { state: { estimateInput: {} } }));
  await act(() => HomePath.clear());
  expect(places.at(-1)).toMatchObject({ pathname: '/', state: null });
  // Clearing went to the first entry, so a step back has nowhere to go.
  await act(() => HomePath.navigate?.(-1));
  expect(places.at(-1)).toMatchObject({ pathname: '/', state: null });
});

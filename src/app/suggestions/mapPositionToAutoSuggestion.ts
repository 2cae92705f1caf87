import { handleError } from '@/app/errors/handleError';
import { reverseGeocode } from '@/app/requests/places';
import { OPTIONAL_READ_TIMEOUT, READ_TIMEOUT } from '@/app/requests/timeouts';
import { st } from '@/app/texts/st';
import { buildPoint } from '@/domain/geography/buildPoint';
import { AutoSuggestType } from './AutoSuggestType';
import type { AutoSuggestion } from './AutoSuggestion';

type Position = { coords: { latitude: number; longitude: number } };

/**
 * "Current Location", with its address where it can be found. Without a known position it can still be
 * chosen. `silent` is for a rider on the way to something else: an address that can't be found, or not
 * soon, is left out without a word.
 */
export const mapPositionToAutoSuggestion = async (
  position: Position | null | undefined,
  { silent = false } = {},
): Promise<AutoSuggestion> => {
  const name = st.screens.search.currentLocation();
  return {
    type: AutoSuggestType.CurrentLocation,
    key: AutoSuggestType.CurrentLocation,
    name,
    address: position ? await findAddress(position, silent) : null,
    searchKey: name,
    location: position ? buildPoint(position.coords.longitude, position.coords.latitude) : null,
  };
};

async function findAddress({ coords }: Position, silent: boolean): Promise<string | null> {
  try {
    const { latitude, longitude } = coords;
    const timeout = silent ? OPTIONAL_READ_TIMEOUT : READ_TIMEOUT;
    return (await reverseGeocode({ latitude, longitude }, timeout)).address || null;
  } catch (error) {
    handleError({ error, silent });
    return null;
  }
}

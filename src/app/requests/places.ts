import type { ListPage } from '@/api-client/agent/ListPage';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { LanguageHelper } from '@/app/texts/LanguageHelper';
import { Resources } from '@/domain/enumerations/Resources';
import type { Stop } from '@/domain/records/Stop';
import { getAuthedApi, getReadingApi } from './getApi';
import { LegacyApiClient } from './LegacyApiClient';
import { READ_TIMEOUT } from './timeouts';

export const fetchPlaceDetails = async ({ placeId }: { placeId: string }) =>
  getReadingApi().places.placeDetails.get({ placeId, language: getLanguage() });

/** The address at a point. */
export const reverseGeocode = async (
  point: { latitude: number; longitude: number },
  timeoutSeconds = READ_TIMEOUT,
) =>
  getAuthedApi({ timeoutSeconds }).places.reverseGeocode.get({
    location: [point.latitude, point.longitude],
    language: getLanguage(),
  });

/** Places that match a typed text, the nearer ones first when coordinates are known. */
export const searchPlaces = async (
  search: string,
  { coordinates }: { coordinates?: readonly [longitude: number, latitude: number] } = {},
) =>
  getReadingApi().places.autocompleteSuggestions.get({
    search,
    // The places calls want latitude first, the reverse of GeoJSON.
    ...(coordinates && { location: [coordinates[1], coordinates[0]] }),
    language: getLanguage(),
  });

/** Where the rider went before. */
export const getAddressSuggestions = async () =>
  getReadingApi().riders.getAddressSuggestions(AuthenticatorHelper.getUser().id);

/** Stops that match a typed text. */
export const listStops = (token: string | null | undefined, query: object) =>
  LegacyApiClient.get<ListPage<Stop>>(token, Resources.Stops, query);

const getLanguage = () => LanguageHelper.getCurrentLanguageCode();

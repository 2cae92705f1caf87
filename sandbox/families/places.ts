/*
 * Answers searches for places and houses, details of one of them, and the address at a position.
 * Nothing is stored: a place id such as place-4 or house-3-12 holds the index in the city's list
 * of places or streets, and readPlaceId works the rest out again. Ids therefore hold good just as
 * long as the order of those lists does. Inside, a position is longitude first, and it is turned
 * round where a call reads or writes it.
 */
import type { Position } from '@/domain/records/Geometry';
import type { PlaceDetails } from '@/domain/records/PlaceDetails';
import type { PlacePrediction } from '@/domain/records/PlacePrediction';
import type { City } from '../cities';
import type { RiderCall } from '../frame/Call';
import { fail, Failure } from '../frame/Failure';
import { route, type Family } from '../frame/route';
import { distance } from '../geometry';
import { addressAt, placesOf, writeAddress } from '../places';
import { streetsOf } from '../streets';
import { cityOf } from './organizations';

/** These calls alone write a place as latitude and longitude. */
type LatLng = [latitude: number, longitude: number];

/**
 * Houses have no name, and autocomplete goes by that when it chooses the label.
 */
type Found = { placeId: string; name?: string; address: string; position: Position };

export const placesFamily: Family = {
  routes: [
    route('GET places/autocomplete', (call): PlacePrediction[] => {
      const city = cityOf(call.organizationId);
      // Without a location, distances are measured from the city centre.
      const near = readLocation(call) ?? city.centre;
      const search = call.query.text('search')?.trim().toLowerCase();
      if (!search) return [];

      // Sorting comes before the cut to eight, so the nearest hits survive. A named place is
      // labelled with its name above its address, a house with its address above the city.
      return [...findPlaces(city, search), ...findHouses(city, search, near)]
        .sort((a, b) => distance(a.position, near) - distance(b.position, near))
        .slice(0, 8)
        .map(({ placeId, name, address }) => ({
          placeId,
          label: name ?? address,
          subLabel: name ? address : city.place,
        }));
    }),
    route('GET places/placeDetails', (call): PlaceDetails => {
      const placeId = call.query.text('placeId') ?? '';
      const found = readPlaceId(cityOf(call.organizationId), placeId);
      if (!found) return fail('NotFoundError', 'This place can’t be found.');
      const { position, name, address } = found;
      // Swapped for the app: a position of [10.7, 59.9] leaves as [59.9, 10.7].
      return { placeId, name, address, location: [position[1], position[0]] };
    }),
    route('GET places/reverseGeocode', (call) => {
      // Here the location is required, whereas autocomplete can do without it.
      const position = readLocation(call);
      if (!position) return fail('ValidationError', 'The location is missing.');
      return { address: addressAt(cityOf(call.organizationId), position) };
    }),
  ],
};

/**
 * Undefined means that no location was sent. One that is sent but malformed throws, so callers
 * need not check the range.
 */
function readLocation({ query }: RiderCall): Position | undefined {
  const pair = query.texts('location')?.map(Number);
  if (!pair) return undefined;
  const [latitude = NaN, longitude = NaN]: Partial<LatLng> = [pair[0], pair[1]];
  // Written as "not within" because every comparison with NaN is false: a test for more than 90
  // would let NaN through.
  if (pair.length !== 2 || !(Math.abs(latitude) <= 90) || !(Math.abs(longitude) <= 180)) {
    throw new Failure('ValidationError', 'location must be a latitude and a longitude.');
  }
  return [longitude, latitude];
}

/** Named places of which a word begins like the search. */
const findPlaces = (city: City, search: string): Found[] =>
  placesOf(city)
    .map((place, at) => ({
      ...place,
      placeId: `place-${at}`,
      address: addressAt(city, place.position) ?? '',
    }))
    .filter(({ name }) =>
      ` ${name.toLowerCase()}`.includes(city.language === 'ja' ? search : ` ${search}`),
    );

/** Houses on streets whose name begins like the search, which may hold a number. */
function findHouses(city: City, search: string, near: Position): Found[] {
  // Skips ordinals, which belong to the street name. "42nd street 7" gives 7, and the \d* in the
  // lookahead keeps the 4 of 42nd from matching alone. Without a number the result is NaN.
  const number = Number(/\d+(?!\d*(st|nd|rd|th|\.|条))/.exec(search)?.[0]);
  // Takes what stands before the first comma, without the house number: "main street 12, centre"
  // becomes "main street".
  const street =
    search
      .split(',')[0]
      ?.replace(/\b\d+\b(?!\.|条)/, '')
      .trim() ?? '';
  if (!street) return [];
  const streets = streetsOf(city);
  return streets.names.flatMap((name, at) => {
    if (!name.toLowerCase().startsWith(street)) return [];
    // NaN and 0 both fall back to the house nearest to the rider.
    const houseNumber = number || streets.nearestHouse(name, near);
    // Built through readPlaceId, so a suggestion resolves later to the same house, and a number
    // that the street doesn't have is dropped.
    const found = readPlaceId(city, `house-${at}-${houseNumber}`);
    return found ? [found] : [];
  });
}

/**
 * Splits house-3-12 into the kind, street 3 and house 12. For place-4 the third part is missing
 * and not needed.
 */
function readPlaceId(city: City, placeId: string): Found | undefined {
  const [kind, index, house] = placeId.split('-');
  if (kind === 'place') {
    const place = placesOf(city)[Number(index)];
    return place && { ...place, placeId, address: addressAt(city, place.position) ?? '' };
  }
  const street = streetsOf(city).names[Number(index)];
  const houseNumber = Number(house);
  const position = street && streetsOf(city).house(street, houseNumber);
  return position
    ? { placeId, position, address: writeAddress(city, { street, houseNumber }) }
    : undefined;
}

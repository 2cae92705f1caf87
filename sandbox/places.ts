/*
 * Gives each city its named places and turns positions into street addresses. placesOf lays one
 * common set of corners over the city's own streets and names them in its language. addressAt goes
 * the other way, from a position to the nearest street point, which writeAddress puts into words.
 */
import type { Position } from '@/domain/records/Geometry';
import type { City } from './cities';
import { distance } from './geometry';
import { streetsOf, type StreetPoint } from './streets';

export type Place = { name: string; position: Position };

/** Corners at which the named places stand, in blocks from the centre. */
const corners: Record<string, [column: number, row: number]> = {
  station: [0, 0],
  library: [-2, 1],
  hospital: [5, 2],
  university: [-10, -2],
  museum: [1, 4],
  market: [-3, -2],
  pool: [3, -2],
  theatre: [1, 1],
  school: [-6, -4],
  stadium: [8, -4],
  seniors: [-5, 4],
  terminal: [10, 5],
  townHall: [-1, 2],
  clinic: [4, 5],
  mall: [6, -1],
  harbour: [2, 6],
};

/**
 * The keys are those of corners. The inner records accept any string as a key, so the compiler
 * doesn't report a missing name; placesOf then shows the key itself, such as "townHall".
 */
const names: Record<City['language'], Record<string, string>> = {
  en: {
    station: 'Central Station',
    library: 'City Library',
    hospital: 'General Hospital',
    university: 'West Campus',
    museum: 'Museum of the Sea',
    market: 'Farmers Market',
    pool: 'Aquatic Centre',
    theatre: 'Lantern Theatre',
    school: 'Cedar Grove School',
    ...{
      stadium: 'Eastside Stadium',
      seniors: 'Rosewood Seniors Home',
      terminal: 'Ferry Terminal',
    },
    townHall: 'City Hall',
    clinic: 'Bayview Clinic',
    mall: 'Riverside Mall',
    harbour: 'Old Harbour',
  },
  nb: {
    station: 'Sentralstasjonen',
    library: 'Biblioteket',
    hospital: 'Sykehuset',
    university: 'Universitetet',
    museum: 'Sjøfartsmuseet',
    market: 'Bondens marked',
    pool: 'Svømmehallen',
    theatre: 'Lykteteatret',
    school: 'Granly skole',
    stadium: 'Østre stadion',
    seniors: 'Solbakken bosenter',
    terminal: 'Fergekaia',
    townHall: 'Rådhuset',
    clinic: 'Fjordklinikken',
    mall: 'Elvesenteret',
    harbour: 'Gamle havn',
  },
  ja: {
    station: '中央駅',
    library: '市立図書館',
    hospital: '総合病院',
    university: '西キャンパス',
    museum: '海の博物館',
    market: '朝市',
    pool: '市民プール',
    theatre: '灯火劇場',
    school: '杉の子小学校',
    stadium: '東スタジアム',
    seniors: 'さくら苑',
    terminal: 'フェリーターミナル',
    townHall: '市役所',
    clinic: '港クリニック',
    mall: '川辺モール',
    harbour: '旧港',
  },
};

/**
 * The places come in the order of corners. The harbour at [2, 6] stands in row 6 where the sea is
 * in the north and in row -6 elsewhere; its column stays 2.
 */
export const placesOf = (city: City): Place[] =>
  Object.entries(corners).map(([key, [column, row]]) => ({
    name: names[city.language][key] ?? key,
    // The sea lies on the other side in some cities.
    position: streetsOf(city).corner(column, city.sea === 'north' ? row : -row),
  }));

/** As people there write it. */
export function writeAddress(city: City, { street, houseNumber }: Omit<StreetPoint, 'position'>) {
  // Japanese goes from the large to the small without separators. A language without a line of its
  // own gets the last form, with the house number first.
  if (city.language === 'ja') return `${city.place}${street}${houseNumber}`;
  if (city.language === 'nb') return `${street} ${houseNumber}, ${city.place}`;
  return `${houseNumber} ${street}, ${city.place}`;
}

/** Gives an address in the nearest street, or undefined far from all streets. */
export function addressAt(city: City, position: Position): string | undefined {
  // Some street point is nearest however far away it is, so the distance has to decide afterwards:
  // 999 still gives an address, 1000 doesn't. The address is that of the street point, not of the
  // position itself.
  const nearest = streetsOf(city).nearest(position);
  return distance(nearest.position, position) < 1000 ? writeAddress(city, nearest) : undefined;
}

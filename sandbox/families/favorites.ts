import { FavoriteLocationType } from '@/domain/enumerations/FavoriteLocationType';
import type { FavoriteLocation } from '@/domain/records/FavoriteLocation';
import { cities } from '../cities';
import { object, oneOf, optional, point, text } from '../frame/checks';
import { defineRecords } from '../frame/Records';
import { route, type Family } from '../frame/route';
import { addressAt, placesOf } from '../places';
import { streetsOf } from '../streets';
import { seededOwner } from './riders';

const favoriteLocations = defineRecords<FavoriteLocation>({
  name: 'favoriteLocations',
  word: 'favourite',
  belongsTo: 'rider',
});

const favorite = object({
  type: oneOf(FavoriteLocationType),
  name: optional(text),
  address: optional(text),
  location: point,
  locationNotes: optional(text),
});

export const favoritesFamily: Family = {
  records: [favoriteLocations],
  routes: [
    route('GET favoriteLocations', (call) => call.page(call.records(favoriteLocations).all())),
    route('POST favoriteLocations', (call) =>
      call.records(favoriteLocations).add({ ...call.body(favorite), id: undefined }),
    ),
    route('PATCH favoriteLocations/{id}', (call) =>
      call.records(favoriteLocations).change(call.params.id, call.body(favorite)),
    ),
    route('DELETE favoriteLocations/{id}', (call) =>
      call.records(favoriteLocations).remove(call.params.id),
    ),
  ],
  seed(world, size) {
    if (size === 'empty') return;
    const { Home, Work, Gym, School, Other } = FavoriteLocationType;
    for (const city of cities) {
      const own = favoriteLocations(world).of(seededOwner(city));
      const corner = (column: number, row: number) => streetsOf(city).corner(column, row);
      const add = (type: FavoriteLocationType, position = corner(0, 0), name?: string) =>
        own.add({
          type,
          name,
          address: addressAt(city, position),
          location: { type: 'Point', coordinates: position },
        });

      const [, library, , , , , pool, , school] = placesOf(city);
      add(Home, corner(-5, -2), 'Home');
      add(Work, corner(5, 3), 'Work');
      add(Gym, pool?.position, pool?.name);
      add(School, school?.position, school?.name);
      add(Other, library?.position, library?.name);
      if (size !== 'large') continue;
      for (let at = 0; at < 45; at++) {
        add(Other, corner((at % 15) - 7, Math.floor(at / 15) - 1), `Stop on my way ${at + 1}`);
      }
    }
  },
};

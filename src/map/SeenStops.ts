import type { MapRegion } from '@/device/map/MapView.types';
import type { Stop } from '@/domain/records/Stop';
import { isPointVisible } from './regions';

const MOST_DRAWN_AT_ONCE = 20;

/** When there are many stops, the map draws those that have been in view, and keeps them. */
export class SeenStops {
  private readonly ids = new Set<string>();

  /** In the order in which they were first seen. */
  see(stops: readonly Stop[], region: MapRegion): readonly Stop[] {
    if (stops.length <= MOST_DRAWN_AT_ONCE) return stops;

    for (const { id, location } of stops) {
      if (!this.ids.has(id) && isPointVisible(location.coordinates, region)) this.ids.add(id);
    }
    const byId = new Map(stops.map((stop) => [stop.id, stop]));
    return [...this.ids].flatMap((id) => byId.get(id) ?? []);
  }
}

/*
 * Draws zones as polygons and stops as markers, each in an observer of its own. Zones turns the
 * store's map into outlines, filtered by the valid areas, and hands them to getZones. Stops passes
 * the region to SeenStops, which picks the stops to draw. A moving map therefore has no need to
 * work out the zones again.
 */
import { observer } from 'mobx-react-lite';
import { useMemo, useState } from 'react';
import { ServiceStore, type ZoneEntry } from '@/app/services/ServiceStore';
import type { MapRegion } from '@/device/map/MapView.types';
import { GeometryType } from '@/domain/enumerations/GeometryType';
import { colors } from '@/ui/theme/colors';
import { getZones } from './getZones';
import { Polygon } from './Polygon';
import { areIndividualMarkersVisible } from './regions';
import { SeenStops } from './SeenStops';
import { StopMarkers } from './StopMarkers';
import type { ValidArea } from './ValidArea';
import type { ZoneOutline } from './ZoneOutline';

interface Props {
  /** What the map shows now. Without it no stops are drawn. */
  mapRegion?: MapRegion | null;
  hideStops?: boolean;
  /** Only these zones, unless there are none. */
  validAreaList?: readonly ValidArea[] | null;
}

/**
 * Draws the zones in which the organisation drives and, when the map is close enough, its stops.
 */
export const MapServiceAreas = ({ mapRegion, hideStops = false, validAreaList }: Props) => {
  // Kept here and not in Stops, which unmounts when the map is too far out and would lose the
  // stops already seen.
  const [seenStops] = useState(() => new SeenStops());
  return (
    <>
      <Zones validAreaList={validAreaList} />
      {mapRegion && !hideStops && areIndividualMarkersVisible(mapRegion) && (
        <Stops mapRegion={mapRegion} seenStops={seenStops} />
      )}
    </>
  );
};

/**
 * The memo goes by identity: a new zonesMap or a new list computes the outlines again, even with
 * equal content. Callers should keep the list stable.
 */
const Zones = observer(({ validAreaList }: Pick<Props, 'validAreaList'>) => {
  const { zonesMap } = ServiceStore;
  const zones = useMemo(
    () => getZones(getOutlines(zonesMap, validAreaList)),
    [zonesMap, validAreaList],
  );
  return (
    <Polygon
      zones={zones}
      fillColor={colors.zoneFill}
      strokeColor={colors.zoneBorder}
      strokeWidth={3}
    />
  );
});

const Stops = observer(
  ({ mapRegion, seenStops }: { mapRegion: MapRegion; seenStops: SeenStops }) => (
    <StopMarkers stops={seenStops.see(ServiceStore.stopsInAvailableZones, mapRegion)} />
  ),
);

/**
 * Gives one outline for each polygon. The filter runs first, on the plain zone id. A MultiPolygon
 * a with two parts then becomes a-0 and a-1, so that ids stay distinct, while a Polygon keeps its
 * id.
 */
const getOutlines = (
  zones: ReadonlyMap<string, ZoneEntry>,
  validAreas: Props['validAreaList'],
): ZoneOutline[] =>
  [...zones]
    .filter(
      ([id, { serviceId }]) =>
        !validAreas?.length ||
        validAreas.some((valid) => valid.serviceId === serviceId && valid.areaId === id),
    )
    .flatMap(([id, { area }]) =>
      area.type === GeometryType.Polygon
        ? [{ id, area }]
        : area.coordinates.map((coordinates, at) => ({
            id: `${id}-${at}`,
            area: { type: GeometryType.Polygon, coordinates },
          })),
    );

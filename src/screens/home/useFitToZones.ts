import { useEffect } from 'react';
import { useLocation } from 'react-router';
import { Pathname } from '@/app/navigation/Pathname';
import { ServiceStore, type ZoneEntry } from '@/app/services/ServiceStore';
import { GeometryType } from '@/domain/enumerations/GeometryType';
import { geoJsonToCoords } from '@/map/coordinates';
import type { MapRef } from '@/map/MapRef';
import { MapStore } from '@/map/MapStore';

const EDGE_PADDING = { top: 30, right: 16, bottom: 300, left: 16 };

/** Shows all zones whenever the rider comes to "/", and when the number of zones changes. */
export function useFitToZones(mapRef: MapRef, zoneCount: number): void {
  const { pathname } = useLocation();

  useEffect(() => {
    if (pathname !== Pathname.Home || zoneCount === 0) return;

    const coordinates = [...ServiceStore.zonesMap.values()].flatMap(getOutline);
    MapStore.fitMapToCoordinates(mapRef, coordinates, {
      edgePadding: EDGE_PADDING,
      animated: true,
    });
  }, [pathname, zoneCount, mapRef]);
}

const getOutline = ({ area }: ZoneEntry) => {
  const polygons = area.type === GeometryType.Polygon ? [area.coordinates] : area.coordinates;
  return polygons.flatMap(([outline = []]) =>
    outline.map((coordinates) => geoJsonToCoords({ type: GeometryType.Point, coordinates })),
  );
};

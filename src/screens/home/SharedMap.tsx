/*
 * Feeds the map from the stores and reports its movements back. A region change marks the map as
 * panning; its end stores the region in MapStore and in the hub and takes the mark away.
 */
import { toJS } from 'mobx';
import { observer } from 'mobx-react-lite';
import { type PropsWithChildren, useState } from 'react';
import { LocationStore } from '@/app/location/LocationStore';
import type { MapRegion } from '@/device/map/MapView.types';
import { Map } from '@/map/Map';
import { MapStore } from '@/map/MapStore';
import { SearchScreenStore } from '@/screens/search/SearchScreenStore';
import type { HomeHub } from './HomeHub';

/** The one map of the home hub. It stays mounted, whatever is drawn into it. */
export const SharedMap = observer(({ hub, children }: PropsWithChildren<{ hub: HomeHub }>) => {
  // The map opens there. Later positions don't concern it.
  const [opening] = useState(() => LocationStore.currentLocation?.coords);

  const handleRegionChangeComplete = (region: MapRegion) => {
    MapStore.setMapRegion(region);
    MapStore.setIsPanning(false);
    hub.setLastRegion(region);
  };

  // If no position is known at mount, latitude and longitude stay undefined, even when one arrives
  // later. toJS gives the map a plain copy of the padding and reads its fields here, where the
  // observer tracks them.
  return (
    <Map
      mapRef={hub.mapRef}
      latitude={opening?.latitude}
      longitude={opening?.longitude}
      latitudeDelta={MapStore.latitudeDeltaValue}
      isLocationPermissionGranted={LocationStore.isGranted()}
      showUserLocation={MapStore.showUserLocation}
      mapPadding={toJS(MapStore.mapPadding)}
      disableMovement={MapStore.disableMovement}
      showMapCenterPin={SearchScreenStore.isShowingMap}
      onRegionChange={() => MapStore.setIsPanning(true)}
      onRegionChangeComplete={handleRegionChangeComplete}
    >
      {children}
    </Map>
  );
});

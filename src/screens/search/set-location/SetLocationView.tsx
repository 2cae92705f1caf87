import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { LatestCall } from '@/app/LatestCall';
import { LoadingStore } from '@/app/LoadingStore';
import { LocationStore } from '@/app/location/LocationStore';
import type { AutoSuggestion } from '@/app/suggestions/AutoSuggestion';
import { st } from '@/app/texts/st';
import type { MapRegion } from '@/device/map/MapView.types';
import type { Point } from '@/domain/records/Geometry';
import { Map } from '@/map/Map';
import { MapServiceAreas } from '@/map/MapServiceAreas';
import { MapStore, MapStoreClass } from '@/map/MapStore';
import { getLatitudeLongitudeDelta } from '@/map/regions';
import { LoadingShimmer } from '@/ui/state/LoadingShimmer';
import { useAction } from '@/ui/state/useAction';
import { useEffectEvent } from '@/ui/state/useEffectEvent';
import { DismissableSearchList } from '../list/DismissableSearchList';
import { SearchingPlaceholder } from '../list/SearchingPlaceholder';
import { useSpokenFirstPlace } from '../list/useSpokenFirstPlace';
import { SetLocationHeader } from './SetLocationHeader';
import { SetLocationStore } from './SetLocationStore';

/** The map's centre is being named. */
const GEOCODE = 'geoCodeLoading';
/** A chosen place is being looked up. */
const SELECTION = 'setSearchTerm';

interface Props {
  setLocationCallback: (location: Point, address: string) => void;
}

/** Finds one place: by its name, or on a map. */
export const SetLocationView = observer(({ setLocationCallback }: Props) => {
  const [store] = useState(() => new SetLocationStore());
  const [loadingStore] = useState(() => new LoadingStore());
  const [mapStore] = useState(createMapStore);
  const [listings] = useState(() => new LatestCall());
  const [isShowingMap, setIsShowingMap] = useState(false);
  const [listed, setListed] = useState<Listed | null>(null);

  const { searchTerm, selectedSuggestion, mapRegionSuggestion } = store.autoSuggestion;
  const typedText = isShowingMap || selectedSuggestion ? '' : searchTerm;
  const found = listed?.searchTerm === searchTerm ? listed.searchSuggestions : [];
  useSpokenFirstPlace(typedText, found[0]);
  const isSelecting = !!loadingStore.isLoading(SELECTION);
  const isGeocodeBusy = !!loadingStore.isLoading(GEOCODE) || mapStore.isPanning;

  const list = async (text: string) => {
    const isLatest = listings.begin();
    if (text !== store.autoSuggestion.searchTerm) await store.setSearchTerm(text);
    if (!isLatest()) return;
    const searchSuggestions = await store.getSearchSuggestions({ includeFavoriteLocations: false });
    if (isLatest()) setListed({ searchTerm: text, searchSuggestions });
  };
  const open = useEffectEvent(() => void list(''));
  useEffect(() => {
    store.createSearchIndex();
    open();
    return () => {
      listings.cancel();
      store.clearAutoSuggestion();
    };
  }, [store, listings]);

  const handleFocus = () => {
    if (!isShowingMap && !selectedSuggestion) return;
    setIsShowingMap(false);
    store.clearAutoSuggestion();
    void list('');
  };

  const nameCenter = (region: MapRegion) =>
    loadingStore.execute(store.setMapRegionSuggestion(region), GEOCODE);

  const handleRegionChange = () => {
    if (mapStore.isPanning) return;
    mapStore.setIsPanning(true);
    void store.setMapRegionSuggestion(null);
  };

  const handleRegionChangeComplete = (region: MapRegion) => {
    mapStore.setMapRegion(region);
    mapStore.setIsPanning(false);
    void nameCenter(region);
  };

  const handlePressSetLocationOnMap = () => {
    Keyboard.dismiss();
    setIsShowingMap(true);
    if (!mapRegionSuggestion) void nameCenter(mapStore.mapRegion);
  };

  const { run: choose } = useAction(
    (selection: () => Promise<void>) => {
      Keyboard.dismiss();
      return loadingStore.execute(selection(), SELECTION);
    },
    {
      onDone: () => {
        const { location, address } = store.locationData;
        if (location) setLocationCallback(location, address ?? '');
      },
    },
  );

  const getMapText = () =>
    (!isGeocodeBusy && mapRegionSuggestion?.name) || st.screens.search.loading();
  const { latitude, longitude, latitudeDelta } = mapStore.mapRegion;

  return (
    <View style={styles.screen}>
      <View aria-hidden style={StyleSheet.absoluteFill}>
        <Map
          latitude={latitude}
          longitude={longitude}
          latitudeDelta={latitudeDelta}
          showMapCenterPin
          isLocationPermissionGranted={LocationStore.isGranted()}
          disableMovement={isSelecting}
          onRegionChange={handleRegionChange}
          onRegionChangeComplete={handleRegionChangeComplete}
        >
          <MapServiceAreas mapRegion={mapStore.mapRegion} />
        </Map>
      </View>
      <SetLocationHeader
        value={isShowingMap ? getMapText() : (selectedSuggestion?.name ?? searchTerm)}
        onChangeText={(text) => {
          setIsShowingMap(false);
          void list(text);
        }}
        onFocus={handleFocus}
      />
      {isShowingMap && (isGeocodeBusy || isSelecting) && <LoadingShimmer />}
      {!isShowingMap && (isSelecting || listed?.searchTerm !== searchTerm) ? (
        <SearchingPlaceholder />
      ) : (
        <DismissableSearchList
          isOpen={!isShowingMap}
          disabled={isGeocodeBusy || isSelecting}
          searchSuggestions={listed?.searchSuggestions ?? []}
          onConfirmMapRegion={() =>
            void choose(() => store.setSearchToMapRegion(mapStore.mapRegion))
          }
          onPressSearchResult={(suggestion) =>
            void choose(() => store.setSearchAutoSuggestion(suggestion))
          }
          onPressSetLocationOnMap={handlePressSetLocationOnMap}
        />
      )}
    </View>
  );
});

interface Listed {
  searchTerm: string;
  searchSuggestions: AutoSuggestion[];
}

/** Opens where the rider is, else at what home shows. */
function createMapStore(): MapStoreClass {
  const mapStore = new MapStoreClass();
  const coords = LocationStore.getCurrentLocationWithPermission()?.coords;
  if (coords) {
    const { latitude, longitude } = coords;
    mapStore.setMapRegion({ latitude, longitude, ...getLatitudeLongitudeDelta() });
  } else mapStore.setMapRegion(MapStore.mapRegion);
  return mapStore;
}

const styles = StyleSheet.create({ screen: { flex: 1 } });

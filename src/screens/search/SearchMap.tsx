import { observer } from 'mobx-react-lite';
import type { MapRegion } from '@/device/map/MapView.types';
import { MapServiceAreas } from '@/map/MapServiceAreas';
import { SearchScreenStore } from './SearchScreenStore';

/** Where the place that the rider sets on the map may lie. */
export const SearchMap = observer(({ region }: { region: MapRegion | null }) => (
  <MapServiceAreas
    mapRegion={region}
    hideStops={SearchScreenStore.areStopsHidden}
    validAreaList={SearchScreenStore.validAreaList}
  />
));

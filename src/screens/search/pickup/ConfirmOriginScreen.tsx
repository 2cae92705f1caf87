import { observer } from 'mobx-react-lite';
import { useEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLocation } from 'react-router';
import type { BookingRouteState, EstimateRouteInput } from '@/app/booking/BookingRouteState';
import type { EstimateInputStore } from '@/app/booking/EstimateInputStore';
import { LocationStore } from '@/app/location/LocationStore';
import { ServiceStore } from '@/app/services/ServiceStore';
import type { Point } from '@/domain/records/Geometry';
import { Map } from '@/map/Map';
import type { MapRef } from '@/map/MapRef';
import { MapServiceAreas } from '@/map/MapServiceAreas';
import { colors } from '@/ui/theme/colors';
import { SearchFieldType } from '../SearchFieldType';
import { SearchScreenStore } from '../SearchScreenStore';
import { usePointValidation } from '../usePointValidation';
import { ConfirmOriginCard } from './ConfirmOriginCard';
import { PickupPin, PIN_LATITUDE_DELTA } from './PickupPin';

const { Origin, Destination } = SearchFieldType;

interface Props {
  estimateInputStore: EstimateInputStore;
  /** Offers for other places are of no use any more. */
  handleClearEstimateServices: () => void;
}

/** The rider sets the pickup to the metre. */
export const ConfirmOriginScreen = (props: Props) => {
  const state = useLocation().state as BookingRouteState | null;
  const [estimateInput] = useState(state?.estimateInput);
  const point = estimateInput?.requestedPickupLocation;
  return point ? <OriginMap {...props} estimateInput={estimateInput} point={point} /> : null;
};

const OriginMap = observer(
  ({
    estimateInput,
    point,
    ...props
  }: Props & { estimateInput: EstimateRouteInput; point: Point }) => {
    const [pin] = useState(() => new PickupPin(estimateInput, point));
    const [mapRef] = useState<MapRef>({ current: null });
    const validator = usePointValidation(ServiceStore.zonesMap);
    const dropoff = estimateInput.requestedDropoffLocation ?? null;
    const error = useMemo(() => {
      if (!dropoff) return validator.validatePoint(pin.point, Origin);
      const errors = validator.validatePickupAndDropoff(pin.point, dropoff, Destination);
      return errors?.origin ?? errors?.destination ?? null;
    }, [validator, pin.point, dropoff]);

    useEffect(() => void pin.findChosenAddress(), [pin]);
    useEffect(() => {
      SearchScreenStore.setValidAreaList(validator.getValidAreaList(dropoff, Origin));
      return () => SearchScreenStore.setValidAreaList(null);
    }, [validator, dropoff]);

    const [longitude, latitude] = point.coordinates;
    return (
      <View style={styles.screen} testID="confirmOrigin">
        <View aria-hidden style={styles.map}>
          <Map
            mapRef={mapRef}
            latitude={latitude}
            longitude={longitude}
            latitudeDelta={PIN_LATITUDE_DELTA}
            showMapCenterPin
            isLocationPermissionGranted={LocationStore.isGranted()}
            onRegionChange={pin.handleMove}
            onRegionChangeComplete={(region) => void pin.handleRest(region)}
          >
            <MapServiceAreas
              mapRegion={pin.mapStore.mapRegion}
              validAreaList={SearchScreenStore.validAreaList}
            />
          </Map>
        </View>
        <ConfirmOriginCard
          {...props}
          estimateUserInput={estimateInput}
          addressName={pin.addressName}
          placeName={pin.placeName}
          loadingSuggestion={pin.isLoading}
          error={error}
          confirmPin={pin.confirm}
          mapRef={mapRef}
          latitudeDelta={PIN_LATITUDE_DELTA}
        />
      </View>
    );
  },
);

const styles = StyleSheet.create({
  screen: { ...StyleSheet.absoluteFill, backgroundColor: colors.white },
  map: { flex: 1 },
});

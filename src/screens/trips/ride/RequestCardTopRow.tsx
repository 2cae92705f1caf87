import { computed } from 'mobx';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { FeatureFlag } from '@/app/features/FeatureFlag';
import { LocationStore } from '@/app/location/LocationStore';
import { ScreenName } from '@/app/navigation/ScreenName';
import { ApiStore } from '@/app/requests/ApiStore';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { st } from '@/app/texts/st';
import { RequestStatus } from '@/domain/enumerations/RequestStatus';
import type { Request } from '@/domain/records/Request';
import { ActiveRequestCameraStore } from '@/map/ActiveRequestCameraStore';
import { CameraMode } from '@/map/CameraMode';
import type { MapRef } from '@/map/MapRef';
import { RequestPolylineStore } from '@/map/RequestPolylineStore';
import { NetworkErrorPill } from '@/ui/map-controls/NetworkErrorPill';
import { RoundButton } from '@/ui/map-controls/RoundButton';
import { WebColors } from '@/ui/theme/WebColors';
import { VehicleStatusPill } from './VehicleStatusPill';

interface Props {
  request: Request;
  mapRef: MapRef;
  /** The open sheet covers what the camera buttons would show, and leaves them no room. */
  isMapHidden: boolean;
  handleBackPress: () => void;
}

/** What floats over the map at the sheet's upper edge. */
export const RequestCardTopRow = observer(
  ({ request, mapRef, isMapHidden, handleBackPress }: Props) => (
    <View pointerEvents="box-none" style={[styles.row, isMapHidden && styles.lowRow]}>
      <RoundButton
        icon="chevron-left"
        // As on the other back buttons over the map.
        iconSize={16}
        accessibilityLabel={st.common.accessibilityBackButtonHintLocation({
          screenName: st.enums.screenNames[ScreenName.RootHome](),
        })}
        onPress={handleBackPress}
      />
      <View pointerEvents="none" style={styles.pill}>
        {ApiStore.connected ? (
          <VehicleStatusPill request={request} isLow={isMapHidden} />
        ) : (
          <NetworkErrorPill isLow={isMapHidden} />
        )}
      </View>
      <View pointerEvents="box-none" style={styles.camera}>
        {!isMapHidden && (
          <>
            <RecentreButton request={request} mapRef={mapRef} />
            <RouteButton mapRef={mapRef} />
          </>
        )}
      </View>
    </View>
  ),
);

const RecentreButton = observer(({ request, mapRef }: Pick<Props, 'request' | 'mapRef'>) => {
  // Where they are changes all the time, and the button doesn't.
  const hasPlace = computed(
    () =>
      !!LocationStore.getCurrentLocationWithPermission() ||
      (request.status === RequestStatus.InProgress && !!RequestPolylineStore.lastVehicleLocation),
  ).get();
  if (!hasPlace) return null;

  const handlePress = () => {
    ActiveRequestCameraStore.setCameraMode(CameraMode.Idle);
    ActiveRequestCameraStore.centerOnCurrentLocation(mapRef, request.status);
  };
  return (
    <RoundButton
      icon="location-crosshairs"
      accessibilityLabel={st.components.centerLocationButton.accessabilityLabel()}
      onPress={handlePress}
    />
  );
});

const RouteButton = observer(({ mapRef }: Pick<Props, 'mapRef'>) => {
  if (!AuthenticatorHelper.hasFeatureFlag(FeatureFlag.EnableDodudEruDriverPolyline)) return null;
  const isFollowing = ActiveRequestCameraStore.cameraMode === CameraMode.FollowRoute;

  const handlePress = () => {
    ActiveRequestCameraStore.setCameraMode(CameraMode.FollowRoute);
    const segment = ActiveRequestCameraStore.getActivePolylineSegment();
    if (segment) void ActiveRequestCameraStore.fitCameraToPolyline(mapRef, segment);
  };
  return (
    <RoundButton
      icon="route"
      iconColor={isFollowing ? WebColors.interactivePrimary : undefined}
      aria-selected={isFollowing}
      accessibilityLabel={st.components.centerOnRouteButton.accessabilityLabel()}
      onPress={handlePress}
    />
  );
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    gap: 8,
    paddingHorizontal: 16,
    paddingBottom: 16,
  },
  lowRow: { paddingBottom: 8 },
  pill: { flexShrink: 1 },
  camera: { gap: 8 },
});

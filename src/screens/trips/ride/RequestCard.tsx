import { observer } from 'mobx-react-lite';
import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CancelRideStatus } from '@/app/analytics/CancelRideStatus';
import { openWebLink } from '@/app/links/openWebLink';
import { RequestHelper } from '@/app/rides/RequestHelper';
import { st } from '@/app/texts/st';
import type { Request } from '@/domain/records/Request';
import type { Vehicle } from '@/domain/records/Vehicle';
import { MapMarkerHelper } from '@/map/MapMarkerHelper';
import type { MapRef } from '@/map/MapRef';
import { FontAwesomeIconWrapper } from '@/ui/icons/FontAwesomeIconWrapper';
import { Divider } from '@/ui/lists/Divider';
import { useClosedRideSheetHeight } from '@/ui/map-controls/useClosedRideSheetHeight';
import { TouchableListItemWrapper } from '@/ui/settings/TouchableListItemWrapper';
import { AccessibleBottomSheetPosition } from '@/ui/sheet/AccessibleBottomSheetPosition';
import { AccessibleBottomSheetView } from '@/ui/sheet/AccessibleBottomSheetView';
import { BottomSheetScrollView } from '@/ui/sheet/BottomSheetScrollView';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';
import { AboutRide } from './AboutRide';
import { ClosedCardContent } from './ClosedCardContent';
import { RequestCardContent } from './RequestCardContent';
import { RequestCardHeader } from './RequestCardHeader';
import { RequestCardOpenFleetInfoBox } from './RequestCardOpenFleetInfoBox';
import { RequestCardTopRow } from './RequestCardTopRow';
import { type OpenRequestCancellation, useCancelRide } from './useCancelRide';
import { WalkingDirections } from './WalkingDirections';

interface Props {
  request: Request;
  /** Null until it is assigned and known. */
  vehicle: Vehicle | null;
  mapRef: MapRef;
  /** The screen has buttons at its top, for which the open sheet leaves room. */
  isShowingTopButtons: boolean;
  handleBackPress: () => void;
  handleNavigateRequestCancellation: OpenRequestCancellation;
  handleNavigateRequestRiderOptions: () => void;
  handleNavigateRequestAccessibilityOptions: () => void;
  handleNavigateDiscountDetails: () => void;
}

/** The sheet of a ride that has its vehicle. Closed, it answers when, where, which vehicle and which driver. */
export const RequestCard = observer(
  ({ request, vehicle, mapRef, isShowingTopButtons, handleBackPress, ...handlers }: Props) => {
    const { bottom } = useSafeAreaInsets();
    const cancelRide = useCancelRide(
      request,
      CancelRideStatus.Matched,
      handlers.handleNavigateRequestCancellation,
    );
    const [position, setPosition] = useState<number>(AccessibleBottomSheetPosition.Initial);
    const closedHeight = useClosedRideSheetHeight();
    const snapPoints = useMemo(
      () => [closedHeight, isShowingTopButtons ? '80%' : '90%'],
      [closedHeight, isShowingTopButtons],
    );
    const provider = RequestHelper.getLinkedOpenFleetProvider(request);

    return (
      <AccessibleBottomSheetView
        snapPoints={snapPoints}
        onChangePosition={setPosition}
        enableContentPanningGesture
        enableOverDrag
        header={
          <View testID="requestCard">
            <RequestCardHeader request={request} />
          </View>
        }
        topOfSheetContent={
          <RequestCardTopRow
            request={request}
            mapRef={mapRef}
            isMapHidden={position === AccessibleBottomSheetPosition.Top}
            handleBackPress={handleBackPress}
          />
        }
      >
        <BottomSheetScrollView
          startsOverWhenLow
          style={styles.scroll}
          contentContainerStyle={{ paddingBottom: bottom + 16 }}
        >
          {!MapMarkerHelper.showPickupRadius(request) && <WalkingDirections request={request} />}
          <ClosedCardContent request={request} vehicle={vehicle} />
          {provider && (
            <RequestCardOpenFleetInfoBox provider={provider} externalUrl={request.externalUrl} />
          )}
          <RequestCardContent
            {...handlers}
            request={request}
            handleNavigateRequestCancellation={cancelRide}
          >
            {provider && (
              <>
                <Divider />
                <AboutRide provider={provider} serviceName={request.serviceBrand.name} />
                {!!request.externalUrl && <ContactDriver externalUrl={request.externalUrl} />}
              </>
            )}
          </RequestCardContent>
        </BottomSheetScrollView>
      </AccessibleBottomSheetView>
    );
  },
);

const ContactDriver = ({ externalUrl }: { externalUrl: string }) => (
  <TouchableListItemWrapper
    style={styles.contact}
    onPress={() => void openWebLink(RequestHelper.enforceUrlScheme(externalUrl))}
  >
    <Text flex1>{st.components.requestCard.openFleetRide.contactDriver()}</Text>
    <FontAwesomeIconWrapper icon="chevron-right" size={16} color={colors.gray70} />
  </TouchableListItemWrapper>
);

const styles = StyleSheet.create({
  // Where nothing stands above the first divider, it lies on the header's line.
  scroll: { marginTop: -1 },
  contact: { minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: 16 },
});

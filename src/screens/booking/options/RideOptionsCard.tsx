import { observer } from 'mobx-react-lite';
import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { EstimateInputStore } from '@/app/booking/EstimateInputStore';
import type { EstimateStore } from '@/app/booking/EstimateStore';
import { ExternalRideOptions } from '@/app/booking/ExternalRideOptions';
import { getFirstDemandLeg } from '@/app/journeys/JourneyLegHelpers';
import { JourneyStore } from '@/app/journeys/JourneyStore';
import { st } from '@/app/texts/st';
import { textScale } from '@/device/textScale';
import { cardShadow } from '@/ui/map-controls/cardShadow';
import { BackButton } from '@/ui/navigation/BackButton';
import { NavigationScreenTitle } from '@/ui/navigation/NavigationScreenTitle';
import { AccessibleBottomSheetPosition } from '@/ui/sheet/AccessibleBottomSheetPosition';
import { AccessibleBottomSheetView } from '@/ui/sheet/AccessibleBottomSheetView';
import { BottomSheetScrollView } from '@/ui/sheet/BottomSheetScrollView';
import { colors } from '@/ui/theme/colors';
import { UIStateStore } from '@/ui/theme/UIStateStore';
import { RideOptionsControls } from '../controls/RideOptionsControls';
import { getButtonPadding, isMultimodalEnabled } from '../RideOptionsHelpers';
import { BookButton } from './BookButton';
import { canBookAny } from './judgeRideOption';
import { RideOptionsContent } from './RideOptionsContent';
import type { RideOptionsHub } from './RideOptionsLoader';
import { withNetworkDownView } from './withNetworkDownView';

interface Props {
  hub: RideOptionsHub;
  estimateStore: EstimateStore;
  estimateInputStore: EstimateInputStore;
  confirmServicePathname: string;
  handleBackPress: () => void;
  /** Looks for ride options from the start. */
  handleRetry: () => Promise<void>;
  handleRefresh: () => Promise<void>;
}

/** The ride options on a sheet over the map; below it the trip's settings and the book button. */
export const RideOptionsCardBody = observer(
  ({ hub, estimateStore, estimateInputStore, confirmServicePathname, ...props }: Props) => {
    const insets = useSafeAreaInsets();
    // Large texts leave no room for title and settings beside the options: they scroll together.
    const scale = textScale.useTextScale();
    const areSettingsInSheet = scale > 1.2;
    // Each search puts the sheet away. Afterwards it stands as the rider left it; at first, large texts
    // need it open: the low sheet wouldn't show a price.
    const [firstPosition] = useState(
      hub.rideOptionsPosition ??
        (areSettingsInSheet
          ? AccessibleBottomSheetPosition.Top
          : AccessibleBottomSheetPosition.Initial),
    );
    const { screenHeight } = UIStateStore;
    // On a small phone the low sheet still leaves the first option in sight, or why there is none. With
    // large texts that would cover the map for good.
    const areJourneysOffered = isMultimodalEnabled();
    const hasOptions =
      estimateStore.estimatesAreAvailable ||
      (areJourneysOffered && !!JourneyStore.journeyEstimates?.length);
    const firstOption = FIRST_OPTION + (areJourneysOffered ? SECTION_TITLE : 0);
    const leastHeight = areSettingsInSheet ? 0 : (hasOptions ? firstOption : REASON) * scale;
    // The same list as long as nothing changes: the sheet begins anew with each other one.
    const snapPoints = useMemo(
      () => getSnapPoints(screenHeight, leastHeight, areSettingsInSheet),
      [screenHeight, leastHeight, areSettingsInSheet],
    );
    const { estimateInput } = estimateInputStore;
    if (!estimateInput) return null;

    const isPartnerSelected = hub.selectedRideOptionId === ExternalRideOptions.Lyft;
    const settings = (
      <RideOptionsControls
        estimateStore={estimateStore}
        estimateInputStore={estimateInputStore}
        estimatesUserInput={estimateInput}
        selectedService={estimateStore.getEstimateServiceById(hub.selectedRideOptionId)}
        isJourneySelected={isPaidInVehicle(hub.selectedRideOptionId)}
        // Another time or other needs may bring a service that doesn't come now.
        isDisabled={isPartnerSelected && canBookAny(estimateStore)}
        paymentMethodTitle={isPartnerSelected ? ExternalRideOptions.Lyft : undefined}
      />
    );

    const title = (
      <View style={styles.titleRow}>
        <NavigationScreenTitle
          nopad
          minimumFontScale={1}
          title={st.components.rideOptionsCard.headerText()}
        />
      </View>
    );

    return (
      <View pointerEvents="box-none" style={styles.layer}>
        <View pointerEvents="box-none" style={styles.layer}>
          <AccessibleBottomSheetView
            snapPoints={snapPoints}
            index={firstPosition}
            enableContentPanningGesture
            enableOverDrag
            header={!areSettingsInSheet && title}
            topOfSheetContent={<BackButton onPress={props.handleBackPress} />}
            onChangePosition={(at) =>
              hub.setRideOptionsPosition(at as AccessibleBottomSheetPosition)
            }
            style={styles.sheet}
            backgroundStyle={styles.corners}
          >
            <BottomSheetScrollView showsVerticalScrollIndicator={false}>
              {areSettingsInSheet && title}
              <RideOptionsContent
                hub={hub}
                estimateStore={estimateStore}
                estimateInput={estimateInput}
                position={hub.rideOptionsPosition ?? firstPosition}
                handleRetry={props.handleRetry}
              />
              {areSettingsInSheet && <View style={styles.settings}>{settings}</View>}
            </BottomSheetScrollView>
          </AccessibleBottomSheetView>
        </View>
        <View
          style={[
            styles.panel,
            !areSettingsInSheet && styles.fullPanel,
            { paddingBottom: getButtonPadding(insets) },
          ]}
        >
          {!areSettingsInSheet && settings}
          <View style={styles.button}>
            <BookButton
              hub={hub}
              estimateStore={estimateStore}
              estimateInput={estimateInput}
              confirmServicePathname={confirmServicePathname}
              handleRefresh={props.handleRefresh}
            />
          </View>
        </View>
      </View>
    );
  },
);
RideOptionsCardBody.displayName = 'RideOptionsCardBody';

export const RideOptionsCard = withNetworkDownView(RideOptionsCardBody);

/** A journey without a ride of ours is paid to whoever drives. */
function isPaidInVehicle(rideOptionId: string): boolean {
  const journey = JourneyStore.getJourneyFromId(rideOptionId);
  return journey !== null && !getFirstDemandLeg(journey);
}

const getSnapPoints = (
  screenHeight: number,
  leastHeight: number,
  areSettingsInSheet: boolean,
): (string | number)[] => [
  0.31 * (screenHeight - PANEL_HEIGHT) < leastHeight ? leastHeight : '31%',
  areSettingsInSheet ? '80%' : '75%',
];
const PANEL_HEIGHT = 230;
/** The height of the sheet's title and one option. */
const FIRST_OPTION = 150;
const SECTION_TITLE = 40;
/** The same with a message and the next service hours, or a button, in place of the option. */
const REASON = 230;

const styles = StyleSheet.create({
  layer: { flex: 1 },
  sheet: {
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
    ...cardShadow('above'),
  },
  corners: { borderTopLeftRadius: 8, borderTopRightRadius: 8 },
  titleRow: {
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderBottomColor: colors.borderGray,
  },
  settings: { paddingHorizontal: 8, paddingTop: 16 },
  panel: {
    paddingTop: 16,
    paddingHorizontal: 8,
    borderTopWidth: 1,
    borderTopColor: colors.borderGray,
    backgroundColor: colors.white,
  },
  fullPanel: { minHeight: PANEL_HEIGHT, justifyContent: 'space-between' },
  button: { paddingHorizontal: 8 },
});

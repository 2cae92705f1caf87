import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { ApiStore } from '@/app/requests/ApiStore';
import { RequestStore } from '@/app/rides/RequestStore';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { CurrentLocationButton } from '@/map/CurrentLocationButton';
import type { MapRef } from '@/map/MapRef';
import { ErrorBoundary } from '@/ui/guards/ErrorBoundary';
import { NetworkErrorPill } from '@/ui/map-controls/NetworkErrorPill';
import { PillArea } from '@/ui/map-controls/PillArea';
import { HomeInfoBarStack } from '../bars/HomeInfoBarStack';
import type { HomeNavigation } from '../HomeNavigation';

type Props = Pick<
  HomeNavigation,
  'handleNavigateWebView' | 'handleNavigateReview' | 'handleNavigateTip'
> & { mapRef: MapRef };

/** How the rider's trips stand, over the lower part of the map. */
export const TopOfSheetContent = observer(({ mapRef, ...navigation }: Props) => {
  const { organization } = AuthenticatorHelper;
  return (
    <View pointerEvents="box-none">
      {!ApiStore.connected && (
        <PillArea>
          <NetworkErrorPill />
        </PillArea>
      )}
      <CurrentLocationButton mapRef={mapRef} styles={styles.locationButton} />
      {organization && (
        <ErrorBoundary>
          <HomeInfoBarStack
            nextRequest={RequestStore.activeRequest ?? undefined}
            organization={organization}
            handleNavigateReview={navigation.handleNavigateReview}
            handleNavigateTip={navigation.handleNavigateTip}
            handleNavigateWebView={navigation.handleNavigateWebView}
          />
        </ErrorBoundary>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  locationButton: { alignSelf: 'flex-end', marginRight: 16, marginBottom: 13 },
});

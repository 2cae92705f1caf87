/*
 * Stacks three layers that share one hub and one navigation object: the map with what is drawn
 * into it, then the cards, then the overlays. The hooks beside them get what they need from here,
 * be it the navigation, the pathname or the hub's map ref, and draw nothing themselves.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLocation } from 'react-router';
import { Pathname } from '@/app/navigation/Pathname';
import { ServiceStore } from '@/app/services/ServiceStore';
import { colors } from '@/ui/theme/colors';
import { HomeHub } from './HomeHub';
import type { HomeNavigation } from './HomeNavigation';
import { HomeStores } from './HomeStores';
import { cardContents } from './layers/cardContents';
import { HomeLayer } from './layers/HomeLayer';
import { mapContents } from './layers/mapContents';
import { overlayContents } from './layers/overlayContents';
import { SharedMap } from './SharedMap';
import { useStartUpChecks } from './start-up/useStartUpChecks';
import { useFitToZones } from './useFitToZones';
import { useHubBackButton } from './useHubBackButton';
import { useRideFailureAlerts } from './useRideFailureAlerts';

/**
 * One map that stays, and over it what the path in the home router asks for: a card, or an overlay
 * that covers both. Where a layer has nothing, touches reach the one below.
 */
export const HomeRootView = observer(({ navigation }: { navigation: HomeNavigation }) => {
  // Built once per mount. The map and the three layers must share one hub, since its mapRef is
  // also what the fitting to the zones works on.
  const [hub] = useState(() => new HomeHub());
  const { pathname } = useLocation();
  useEffect(() => {
    // Runs on mount and after each change of the pathname, so a return to the home path forgets
    // the trip, while a step between two other paths keeps it.
    if (pathname === Pathname.Home) HomeStores.estimateInputStore.forgetTrip();
  }, [pathname]);
  useStartUpChecks(navigation);
  // The flag is false just while the active request's own path is open.
  useRideFailureAlerts(pathname !== Pathname.RequestActive);
  useHubBackButton();
  useFitToZones(hub.mapRef, ServiceStore.zonesMap.size);

  return (
    <View style={styles.hub} testID="homeRoot">
      <View aria-hidden style={StyleSheet.absoluteFill}>
        <SharedMap hub={hub}>
          <HomeLayer contents={mapContents} hub={hub} navigation={navigation} />
        </SharedMap>
      </View>
      <View pointerEvents="box-none" style={StyleSheet.absoluteFill}>
        <HomeLayer contents={cardContents} hub={hub} navigation={navigation} />
      </View>
      <View pointerEvents="box-none" style={StyleSheet.absoluteFill}>
        <HomeLayer contents={overlayContents} hub={hub} navigation={navigation} />
      </View>
    </View>
  );
});

const styles = StyleSheet.create({ hub: { flex: 1, backgroundColor: colors.white } });

import { type PropsWithChildren, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLocation } from 'react-router';
import { RootNavigation } from '@/app/navigation/RootNavigation';
import { SECOND_TAP_MS } from '@/ui/buttons/SECOND_TAP_MS';

interface Place {
  left: number;
  top: number;
}

/**
 * Many people tap twice, and the second tap would press what the next screen has at the same place.
 * So whenever another screen shows, the place of the last tap takes no touch for a moment.
 */
export const SecondTapGuard = ({ children }: PropsWithChildren) => {
  const { pathname } = useLocation();
  const lastTap = useRef<Place | null>(null);
  const [covered, setCovered] = useState<Place | null>(null);

  useEffect(() => {
    const cover = () => setCovered(lastTap.current && { ...lastTap.current });
    cover();
    return RootNavigation.navigationRef.addListener('state', cover);
  }, [pathname]);

  useEffect(() => {
    const timer = setTimeout(() => setCovered(null), SECOND_TAP_MS);
    return () => clearTimeout(timer);
  }, [covered]);

  return (
    <View
      style={styles.screens}
      // The end of a touch may never be told: gestures of the map's buttons take it over.
      onTouchStart={({ nativeEvent }) => {
        const [finger] = nativeEvent.changedTouches;
        if (finger) lastTap.current = { left: finger.pageX - REACH, top: finger.pageY - REACH };
      }}
    >
      {children}
      {covered && (
        <View
          aria-hidden
          // Android would leave out a view that draws nothing.
          collapsable={false}
          style={[styles.cover, covered]}
        />
      )}
    </View>
  );
};

/** Two taps of an unsteady finger lie about this far apart. */
const REACH = 48;

const styles = StyleSheet.create({
  screens: { flex: 1 },
  cover: { position: 'absolute', width: 2 * REACH, height: 2 * REACH },
});

import { observer } from 'mobx-react-lite';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { ROUTER_CONTENT_MAX_WIDTH } from '@/ui/map-controls/ROUTER_CONTENT_MAX_WIDTH';
import { UIStateStore } from '@/ui/theme/UIStateStore';

/** Holds what stands at the home screen's lower edge. Beside it, touches reach the map. */
export const HomeCardWrapper = observer(({ children }: PropsWithChildren) => (
  <View
    pointerEvents="box-none"
    style={[styles.holder, UIStateStore.shouldShowLandscapeWeb ? styles.beside : styles.bottom]}
  >
    {children}
  </View>
));

const styles = StyleSheet.create({
  holder: { position: 'absolute', left: 0, width: '100%' },
  bottom: { bottom: 0 },
  beside: { top: 80, maxWidth: ROUTER_CONTENT_MAX_WIDTH },
});

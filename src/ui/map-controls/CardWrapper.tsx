import { observer } from 'mobx-react-lite';
import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { UIStateStore } from '@/ui/theme/UIStateStore';
import { ROUTER_CONTENT_MAX_WIDTH } from './ROUTER_CONTENT_MAX_WIDTH';

type Props = PropsWithChildren<{ containerStyle?: StyleProp<ViewStyle> }>;

/** Holds a card over the map's lower edge. Beside the card, touches reach the map. */
export const CardWrapper = observer(({ containerStyle, children }: Props) => (
  <View
    pointerEvents="box-none"
    style={[
      styles.holder,
      UIStateStore.shouldShowLandscapeWeb ? styles.top : styles.bottom,
      containerStyle,
    ]}
  >
    {children}
  </View>
));

const styles = StyleSheet.create({
  holder: { position: 'absolute', width: '100%', flexDirection: 'column' },
  bottom: { bottom: 8 },
  top: { top: 0, maxWidth: ROUTER_CONTENT_MAX_WIDTH },
});

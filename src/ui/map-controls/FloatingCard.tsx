import { observer } from 'mobx-react-lite';
import type { PropsWithChildren, ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '@/ui/theme/colors';
import { UIStateStore } from '@/ui/theme/UIStateStore';
import { cardShadow } from './cardShadow';

const RADIUS = 8;

type Props = PropsWithChildren<{
  /** Stands above the content. */
  informationBanner?: ReactNode;
  customStyle?: StyleProp<ViewStyle>;
  /** Leaves out the white strip at the content's top. */
  noPadding?: boolean;
}>;

export const FloatingCard = observer(
  ({ informationBanner, customStyle, noPadding = false, children }: Props) => (
    <View
      style={[styles.card, UIStateStore.shouldShowLandscapeWeb && styles.allRound, customStyle]}
    >
      {informationBanner}
      {!noPadding && <View style={styles.strip} />}
      {children}
    </View>
  ),
);

const styles = StyleSheet.create({
  card: {
    borderTopLeftRadius: RADIUS,
    borderTopRightRadius: RADIUS,
    overflow: 'hidden',
    backgroundColor: colors.white,
    ...cardShadow('below'),
  },
  allRound: { borderRadius: RADIUS },
  strip: { width: '100%', height: 16, backgroundColor: colors.white },
});

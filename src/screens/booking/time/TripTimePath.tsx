import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { NavigationSubscreenHeader } from '@/ui/navigation/NavigationSubscreenHeader';
import { NavigatorKind } from '@/ui/navigation/NavigatorKind';
import { colors } from '@/ui/theme/colors';

type Props = PropsWithChildren<{ title: string; hideBorder?: boolean }>;

/** The frame of a time screen that covers map and card of the home hub. */
export const TripTimePath = ({ children, ...header }: Props) => {
  const { top, right, bottom, left } = useSafeAreaInsets();
  const insets = {
    paddingTop: top,
    paddingRight: right,
    paddingBottom: bottom,
    paddingLeft: left,
  };
  return (
    <View style={[styles.overlay, insets]}>
      <NavigationSubscreenHeader navigator={NavigatorKind.Router} {...header} />
      {children}
    </View>
  );
};

const styles = StyleSheet.create({
  overlay: { ...StyleSheet.absoluteFill, backgroundColor: colors.white },
});

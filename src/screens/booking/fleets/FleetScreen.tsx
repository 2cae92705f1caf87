import type { PropsWithChildren, ReactNode } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { SvgIcon } from '@/ui/pictures/SvgIcon';
import { SvgIconWrapper } from '@/ui/pictures/SvgIconWrapper';

type Props = PropsWithChildren<{
  logoUrl: string | null;
  /** The buttons, at the bottom of the screen when there is room. */
  end: ReactNode;
}>;

/** What a company asks of riders, under its sign or a picture of riding with others. */
export const FleetScreen = ({ logoUrl, end, children }: Props) => (
  <ScrollView contentContainerStyle={styles.content}>
    {logoUrl ? (
      <Image aria-hidden source={{ uri: logoUrl }} style={styles.logo} />
    ) : (
      <SvgIconWrapper icon={SvgIcon.FleetAgreementIcon} widthFixed={133} heightFixed={80} />
    )}
    {children}
    <View style={styles.end}>{end}</View>
  </ScrollView>
);

const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', gap: 16, padding: 16, paddingTop: 32 },
  logo: { width: 80, height: 80, borderRadius: 20 },
  end: { width: '100%', marginTop: 'auto', gap: 12 },
});

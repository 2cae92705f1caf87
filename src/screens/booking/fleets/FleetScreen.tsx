import type { PropsWithChildren, ReactNode } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { ButtonWrapper } from '@/ui/buttons/ButtonWrapper';
import { SvgIcon } from '@/ui/pictures/SvgIcon';
import { SvgIconWrapper } from '@/ui/pictures/SvgIconWrapper';

type Props = PropsWithChildren<{
  logoUrl: string | null;
  /** The buttons. They stay in sight, however long the text above them is. */
  end: ReactNode;
}>;

/** What a company asks of riders, under its sign or a picture of riding with others. */
export const FleetScreen = ({ logoUrl, end, children }: Props) => (
  <View style={styles.screen}>
    <ScrollView contentContainerStyle={styles.content}>
      {logoUrl ? (
        <Image aria-hidden source={{ uri: logoUrl }} style={styles.logo} />
      ) : (
        <SvgIconWrapper icon={SvgIcon.FleetAgreementIcon} widthFixed={133} heightFixed={80} />
      )}
      {children}
    </ScrollView>
    <ButtonWrapper styles={styles.end}>{end}</ButtonWrapper>
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { alignItems: 'center', gap: 16, padding: 16, paddingTop: 32 },
  logo: { width: 80, height: 80, borderRadius: 20 },
  end: { gap: 12 },
});

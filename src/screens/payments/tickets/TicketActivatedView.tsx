import { useRoute } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet } from 'react-native';
import type { RouteOf } from '@/app/navigation/RouteOf';
import { ScreenName } from '@/app/navigation/ScreenName';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { st } from '@/app/texts/st';
import type { TicketInstance } from '@/domain/records/TicketInstance';
import { RoundButton } from '@/ui/map-controls/RoundButton';
import { useLeave } from '@/ui/navigation/useLeave';
import { useReadingStart } from '@/ui/navigation/useReadingStart';
import { Text } from '@/ui/text/Text';
import { lightColors } from '@/ui/theme/lightColors';
import { TicketInstanceActivated } from './TicketInstanceActivated';
import { useSafeAreaInsetsWithDefault } from './useSafeAreaInsetsWithDefault';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.ViewActivatedTicket]: { ticketInstance: TicketInstance };
    }
  }
}

const texts = st.screens.viewActivatedTicket;

/** A running ticket, to be held up to the driver. */
export const TicketActivatedView = observer(() => {
  const leave = useLeave();
  const { params } = useRoute<RouteOf<typeof ScreenName.ViewActivatedTicket>>();
  const { top, bottom } = useSafeAreaInsetsWithDefault({ top: 40, bottom: 16 });

  return (
    <ScrollView
      style={styles.screen}
      contentContainerStyle={[styles.content, { paddingTop: top, paddingBottom: bottom }]}
    >
      <Text
        ref={useReadingStart()}
        variant="secondary"
        accessibilityRole="header"
        textCenter
        maxFontSizeMultiplier={1.4}
      >
        {texts.showTicket()}
      </Text>
      <TicketInstanceActivated
        imageUrl={AuthenticatorHelper.getOrganization().logoUrl}
        ticketInstance={params.ticketInstance}
      />
      <RoundButton
        icon="xmark"
        accessibilityLabel={texts.goBack()}
        onPress={leave}
        style={styles.close}
      />
    </ScrollView>
  );
});

const SIZE = 56;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: lightColors.backgroundTertiary },
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 16,
    paddingHorizontal: 24,
  },
  close: { width: SIZE, height: SIZE, borderRadius: SIZE / 2 },
});

import { StyleSheet, View } from 'react-native';
import { st } from '@/app/texts/st';
import type { TicketInstance as Ticket } from '@/domain/records/TicketInstance';
import { DecisiveButton } from '@/ui/buttons/DecisiveButton';
import { SecondaryButton } from '@/ui/buttons/SecondaryButton';
import { useReadingStart } from '@/ui/navigation/useReadingStart';
import { Text } from '@/ui/text/Text';
import { getTicketExpiration } from './getTicketExpiration';
import { TicketInstance } from './TicketInstance';

interface Props {
  imageUrl: string | null;
  ticketInstance: Ticket | undefined;
  isActivating: boolean;
  onActivate: () => void;
  handleCloseBottomSheet: () => void;
}

const texts = st.screens.viewTickets;

/** Asks whether the ticket's time may begin. */
export const SelectedTicketBottomSheetContent = ({
  imageUrl,
  ticketInstance,
  isActivating,
  onActivate,
  handleCloseBottomSheet,
}: Props) => {
  const card = useReadingStart();
  if (!ticketInstance) return null;
  const expiration = getTicketExpiration(ticketInstance);

  return (
    <View style={styles.content}>
      <TicketInstance
        ref={card}
        imageUrl={imageUrl}
        ticketInstance={ticketInstance}
        showBottomText={false}
      />
      {!!expiration && (
        <View accessible style={styles.expiration}>
          <Text variant="smSecondary" textCenter>
            {texts.selectedTicketExpiryDescription()}
          </Text>
          <Text fontBold textCenter>
            {expiration}
          </Text>
        </View>
      )}
      <View style={styles.buttons}>
        <DecisiveButton
          title={texts.activateTicket()}
          loading={isActivating}
          onPress={onActivate}
        />
        <SecondaryButton
          title={texts.rideLater()}
          disabled={isActivating}
          onPress={handleCloseBottomSheet}
        />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: 20, paddingHorizontal: 16, paddingBottom: 16 },
  expiration: { gap: 4 },
  buttons: { gap: 8, marginTop: 'auto' },
});

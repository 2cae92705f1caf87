import { useRef, useState } from 'react';
import {
  FlatList,
  type GestureResponderEvent,
  Image,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import { TicketListTab } from '@/app/navigation/TicketListTab';
import { st } from '@/app/texts/st';
import type { TicketStatus } from '@/domain/enumerations/TicketStatus';
import type { TicketInstance as Ticket } from '@/domain/records/TicketInstance';
import { RetryButton } from '@/ui/buttons/RetryButton';
import { ButtonWrapper } from '@/ui/buttons/ButtonWrapper';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { SegmentControl } from '@/ui/buttons/SegmentControl';
import { Images } from '@/ui/pictures/Images';
import { ScreenSpinner } from '@/ui/state/ScreenSpinner';
import { useAction } from '@/ui/state/useAction';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';
import { getSegmentsFromEnum } from './getSegmentsFromEnum';
import { SelectedTicketBottomSheetContent } from './SelectedTicketBottomSheetContent';
import { TicketInstance } from './TicketInstance';
import { TicketSheet, type TicketSheetRef } from './TicketSheet';
import { ticketStates } from './ticketStates';
import { TicketStatusHelper } from './TicketStatusHelper';

interface Props {
  /** The organisation's logo. */
  imageUrl: string | null;
  /** Oldest first. */
  ticketInstances: readonly Ticket[];
  isLoading: boolean;
  hasFailed: boolean;
  onRetry: () => Promise<void>;
  /** Starts a ticket's time and shows the ticket. Never fails. */
  onActivate: (ticketInstance: Ticket) => Promise<void>;
  handleNavigateBuyTicket: () => void;
  handleNavigateTicketActivatedView: (params: { ticketInstance: Ticket }) => void;
}

const texts = st.screens.viewTickets;
const segments = getSegmentsFromEnum(TicketListTab, 'ticketListTab');

export const TicketListView = ({
  imageUrl,
  ticketInstances,
  isLoading,
  hasFailed,
  onRetry,
  onActivate,
  handleNavigateBuyTicket,
  handleNavigateTicketActivatedView,
}: Props) => {
  const [tab, setTab] = useState<TicketListTab>(TicketListTab.Purchased);
  const [selectedId, setSelectedId] = useState<string | null>(null);
  const sheet = useRef<TicketSheetRef>(null);
  const { isRunning: isActivating, run: activate } = useAction(async (ticket: Ticket) => {
    await onActivate(ticket);
    sheet.current?.close();
  });
  const { height } = useWindowDimensions();

  if (isLoading) return <ScreenSpinner />;

  const selected = ticketInstances.find(({ id }) => id === selectedId);

  const select = (id: string, press: GestureResponderEvent) => {
    // Touches reach the list behind the sheet.
    if (isActivating) return;
    setSelectedId(id);
    sheet.current?.open(press);
  };

  const getPressHandler = (ticketInstance: Ticket) => {
    const { opens } = ticketStates[TicketStatusHelper.getTicketStatus(ticketInstance)];
    if (opens === 'activation') return select;
    return opens ? () => handleNavigateTicketActivatedView({ ticketInstance }) : undefined;
  };

  return (
    <View style={styles.screen}>
      <View style={[styles.list, { maxHeight: 0.85 * height }]}>
        <View style={styles.tabs}>
          <SegmentControl
            segments={segments}
            currentIndex={segments.findIndex(({ key }) => key === tab)}
            onChange={(index) => setTab(segments[index]?.key ?? TicketListTab.Purchased)}
          />
        </View>
        <FlatList
          data={getTicketsOfTab(ticketInstances, tab)}
          keyExtractor={({ id }) => id}
          renderItem={({ item }) => (
            <TicketInstance
              imageUrl={imageUrl}
              ticketInstance={item}
              onPress={getPressHandler(item)}
            />
          )}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.tickets}
          ListEmptyComponent={hasFailed ? null : <NoTickets tab={tab} />}
          ListFooterComponent={hasFailed ? <RetryButton onRetryPress={onRetry} /> : null}
        />
      </View>
      {tab === TicketListTab.Purchased && (
        <ButtonWrapper>
          <PrimaryButton title={texts.buyTickets()} onPress={handleNavigateBuyTicket} />
        </ButtonWrapper>
      )}
      <TicketSheet
        ref={sheet}
        minHeight={0.5}
        isBusy={isActivating}
        onClosed={() => setSelectedId(null)}
      >
        <SelectedTicketBottomSheetContent
          imageUrl={imageUrl}
          ticketInstance={selected}
          isActivating={isActivating}
          onActivate={() => selected && void activate(selected)}
          handleCloseBottomSheet={() => sheet.current?.close()}
        />
      </TicketSheet>
    </View>
  );
};

const getTicketsOfTab = (ticketInstances: readonly Ticket[], tab: TicketListTab): Ticket[] =>
  (Object.keys(ticketStates) as TicketStatus[])
    .filter((status) => ticketStates[status].tab === tab)
    .flatMap((status) => TicketStatusHelper.filterByStatus(ticketInstances, status));

const NoTickets = ({ tab }: { tab: TicketListTab }) => {
  const isExpiredTab = tab === TicketListTab.Expired;

  return (
    <View style={styles.empty}>
      <Image aria-hidden source={Images.ticketPlaceholder} style={styles.placeholder} />
      <Text fontBold textCenter>
        {isExpiredTab ? texts.noExpiredTicketsLabel() : texts.noTicketsLabel()}
      </Text>
      <Text variant="secondary" textCenter>
        {isExpiredTab ? texts.noExpiredTicketsSublabel() : texts.noTicketsSublabel()}
      </Text>
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  list: { flex: 1 },
  tabs: { padding: 16 },
  tickets: { flexGrow: 1, gap: 16, paddingHorizontal: 16, paddingBottom: 16 },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 8 },
  placeholder: { width: 160, height: 160 },
});

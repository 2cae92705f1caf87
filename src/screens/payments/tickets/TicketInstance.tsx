import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { st } from '@/app/texts/st';
import { getFullDateWithTime } from '@/app/time/timeTexts';
import { TicketStatus } from '@/domain/enumerations/TicketStatus';
import type { TicketInstance as Ticket } from '@/domain/records/TicketInstance';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';
import { lightColors } from '@/ui/theme/lightColors';
import { AnimatedTicketHeader } from './AnimatedTicketHeader';
import { OrganizationLogo } from './OrganizationLogo';
import { TicketStatusHelper } from './TicketStatusHelper';

interface Props {
  /** The organisation's logo. */
  imageUrl: string | null;
  ticketInstance: Ticket;
  onPress?: (id: string) => void;
  showBottomText?: boolean;
}

/** A ticket of the rider as a card. */
export const TicketInstance = ({
  imageUrl,
  ticketInstance,
  onPress,
  showBottomText = true,
}: Props) => {
  const { id, ticketOption, expiryOption, riderOption } = ticketInstance;
  const ticketStatus = TicketStatusHelper.getTicketStatus(ticketInstance);
  const isActive = ticketStatus === TicketStatus.Active;
  const [lineHeight, setLineHeight] = useState(68);

  return (
    <TouchableOpacity
      accessibilityRole="button"
      disabled={!onPress}
      onPress={() => onPress?.(id)}
      onLayout={({ nativeEvent }) => setLineHeight(nativeEvent.layout.height - NOTCH)}
      style={styles.card}
    >
      <View style={styles.left}>
        {isActive && <AnimatedTicketHeader ripCutRadius={RADIUS} />}
        <OrganizationLogo imageUrl={imageUrl} size={48} />
      </View>
      <View style={styles.right}>
        <Text fontBold numberOfLines={2}>
          {ticketOption.name}
        </Text>
        <Text numberOfLines={2}>{expiryOption.name}</Text>
        <Text numberOfLines={2}>{riderOption.name}</Text>
        {showBottomText && (
          <BottomTicketText ticketInstance={ticketInstance} ticketStatus={ticketStatus} />
        )}
      </View>
      <View pointerEvents="none" style={styles.perforation}>
        <View style={[styles.notch, styles.topNotch]} />
        {!isActive && <View style={[styles.line, { height: lineHeight }]} />}
        <View style={[styles.notch, styles.bottomNotch]} />
      </View>
    </TouchableOpacity>
  );
};

const texts = st.tickets;

const BottomTicketText = ({
  ticketInstance: { activatedTs, expiryTs },
  ticketStatus,
}: {
  ticketInstance: Ticket;
  ticketStatus: TicketStatus;
}) => {
  if (ticketStatus === TicketStatus.Inactive) {
    return (
      <Text variant="interactive" fontBold mt4>
        {texts.tapToActivate()}
      </Text>
    );
  }
  if (!activatedTs || !expiryTs) return null;

  const time = getFullDateWithTime(expiryTs);
  return ticketStatus === TicketStatus.Expired ? (
    <Text variant="secondary" mt4>
      {texts.expired({ time })}
    </Text>
  ) : (
    <Text mt4>{texts.expires({ time })}</Text>
  );
};

const RADIUS = 12;
const NOTCH = 24;

const styles = StyleSheet.create({
  card: { flexDirection: 'row', minHeight: 92, borderRadius: RADIUS, overflow: 'hidden' },
  left: {
    width: '25%',
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderTopLeftRadius: RADIUS,
    borderBottomLeftRadius: RADIUS,
    backgroundColor: lightColors.backgroundTertiary,
  },
  right: {
    width: '75%',
    justifyContent: 'center',
    paddingVertical: 12,
    paddingLeft: 20,
    paddingRight: 16,
    gap: 2,
    backgroundColor: lightColors.backgroundSecondary,
  },
  perforation: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: '25%',
    width: NOTCH,
    marginLeft: -NOTCH / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  // In the colour of what lies behind the card.
  notch: {
    position: 'absolute',
    width: NOTCH,
    height: NOTCH,
    borderRadius: NOTCH / 2,
    backgroundColor: colors.white,
  },
  topNotch: { top: -NOTCH / 2 },
  bottomNotch: { bottom: -NOTCH / 2 },
  // All around: phones draw no dashes along one side alone.
  line: {
    width: 2,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: lightColors.borderSecondary,
  },
});

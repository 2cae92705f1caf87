import { type RefCallback, useState } from 'react';
import {
  type GestureResponderEvent,
  type HostInstance,
  StyleSheet,
  TouchableOpacity,
  View,
} from 'react-native';
import { st } from '@/app/texts/st';
import { getFullDateWithTime } from '@/app/time/timeTexts';
import type { TicketInstance as Ticket } from '@/domain/records/TicketInstance';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';
import { lightColors } from '@/ui/theme/lightColors';
import { AnimatedTicketHeader } from './AnimatedTicketHeader';
import { OrganizationLogo } from './OrganizationLogo';
import { type TicketState, ticketStates } from './ticketStates';
import { TicketStatusHelper } from './TicketStatusHelper';

interface Props {
  ref?: RefCallback<HostInstance>;
  /** The organisation's logo. */
  imageUrl: string | null;
  ticketInstance: Ticket;
  onPress?: (id: string, press: GestureResponderEvent) => void;
  showBottomText?: boolean;
}

/** A ticket of the rider as a card. */
export const TicketInstance = ({
  ref,
  imageUrl,
  ticketInstance,
  onPress,
  showBottomText = true,
}: Props) => {
  const { id, ticketOption, expiryOption, riderOption, expiryTs } = ticketInstance;
  const state = ticketStates[TicketStatusHelper.getTicketStatus(ticketInstance)];
  const [lineHeight, setLineHeight] = useState(68);
  const Card = onPress ? TouchableOpacity : View;

  return (
    <Card
      ref={ref}
      accessible
      onLayout={({ nativeEvent }) => setLineHeight(nativeEvent.layout.height - NOTCH)}
      style={styles.card}
      {...(onPress && {
        accessibilityRole: 'button',
        onPress: (press: GestureResponderEvent) => onPress(id, press),
      })}
    >
      <View style={styles.left}>
        {state.isValid && <AnimatedTicketHeader ripCutRadius={RADIUS} />}
        <OrganizationLogo imageUrl={imageUrl} size={48} />
      </View>
      <View style={styles.right}>
        <Text fontBold numberOfLines={2}>
          {ticketOption.name}
        </Text>
        <Text numberOfLines={2}>{expiryOption.name}</Text>
        <Text numberOfLines={2}>{riderOption.name}</Text>
        {showBottomText && <BottomTicketText state={state} expiryTs={expiryTs} />}
      </View>
      <View pointerEvents="none" style={styles.perforation}>
        <View style={[styles.notch, styles.topNotch]} />
        {!state.isValid && <View style={[styles.line, { height: lineHeight }]} />}
        <View style={[styles.notch, styles.bottomNotch]} />
      </View>
    </Card>
  );
};

const BottomTicketText = ({ state, expiryTs }: { state: TicketState; expiryTs: number | null }) => {
  if (state.opens === 'activation') {
    return (
      <Text variant="interactive" fontBold mt4>
        {st.tickets.tapToActivate()}
      </Text>
    );
  }
  return state.describeEnd && expiryTs ? (
    <Text variant={state.isValid ? undefined : 'secondary'} mt4>
      {state.describeEnd({ time: getFullDateWithTime(expiryTs) })}
    </Text>
  ) : null;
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

import { LinearGradient } from 'expo-linear-gradient';
import { observer } from 'mobx-react-lite';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { withPassingTime } from '@/app/time/passingTime';
import { getFullDateWithTime } from '@/app/time/timeTexts';
import type { TicketInstance } from '@/domain/records/TicketInstance';
import { FontAwesomeIconWrapper } from '@/ui/icons/FontAwesomeIconWrapper';
import type { GlyphName } from '@/ui/icons/GlyphName';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';
import { lightColors } from '@/ui/theme/lightColors';
import { AnimatedTicketHeader } from './AnimatedTicketHeader';
import { OrganizationLogo } from './OrganizationLogo';
import { ticketStates } from './ticketStates';
import { TicketStatusHelper } from './TicketStatusHelper';

interface Props {
  imageUrl: string | null;
  ticketInstance: TicketInstance;
}

/** The face of a ticket, for the driver. It stands still once the ticket has run out. */
export const TicketInstanceActivated = observer(({ imageUrl, ticketInstance }: Props) => {
  const { ticketOption, riderOption, expiryOption, expiryTs } = ticketInstance;
  const status = withPassingTime(() => TicketStatusHelper.getTicketStatus(ticketInstance));
  const { isValid, describeEnd } = ticketStates[status];
  const time = expiryTs ? getFullDateWithTime(expiryTs) : null;

  return (
    <View style={styles.ticket}>
      <View style={[styles.upper, !isValid && styles.expired]}>
        {isValid && <AnimatedTicketHeader ripCutRadius={RADIUS} isVerticalOrientated />}
        <OrganizationLogo imageUrl={imageUrl} size={80} />
      </View>
      <View style={styles.perforation}>
        <View style={[styles.notch, styles.leftNotch]} />
        <View style={[styles.notch, styles.rightNotch]} />
      </View>
      <LinearGradient colors={GRADIENT} start={START} end={END} style={styles.lower}>
        <Row icon="ticket">
          <Text {...large}>{ticketOption.name}</Text>
        </Row>
        <Row icon="user">
          <Text {...large}>{riderOption.name}</Text>
        </Row>
        <Row icon="clock">
          <Text {...large}>{expiryOption.name}</Text>
          {describeEnd && time && (
            <Text variant={isValid ? 'secondary' : 'negative'} mt4 {...fitting}>
              {describeEnd({ time })}
            </Text>
          )}
        </Row>
      </LinearGradient>
    </View>
  );
});

/** The driver has to see the whole ticket: at twice the size it wouldn't fit a small screen. */
const fitting = { maxFontSizeMultiplier: 1.4 };
const large = { s24: true, fontBold: true, ...fitting };

const Row = ({ icon, children }: PropsWithChildren<{ icon: GlyphName }>) => (
  <View accessible style={styles.row}>
    <View style={styles.glyph}>
      <FontAwesomeIconWrapper icon={icon} size={16} color={lightColors.textPrimary} />
    </View>
    <View style={styles.texts}>{children}</View>
  </View>
);

const RADIUS = 28;
const NOTCH = 56;
const GRADIENT = [colors.white, colors.gray05] as const;
const START = { x: 0, y: 0 };
const END = { x: 1, y: 1 };

const styles = StyleSheet.create({
  ticket: { width: '100%', minHeight: 450 },
  upper: {
    alignItems: 'center',
    paddingTop: 40,
    paddingBottom: 28,
    overflow: 'hidden',
    borderTopLeftRadius: RADIUS,
    borderTopRightRadius: RADIUS,
    borderWidth: 1,
    borderBottomWidth: 0,
    borderColor: colors.white,
    backgroundColor: colors.white,
  },
  expired: { backgroundColor: colors.gray30 },
  // Over the parts on both of its sides.
  perforation: { zIndex: 1 },
  notch: {
    position: 'absolute',
    top: -NOTCH / 2,
    width: NOTCH,
    height: NOTCH,
    borderRadius: NOTCH / 2,
    backgroundColor: lightColors.backgroundTertiary,
  },
  leftNotch: { left: -NOTCH / 2 },
  rightNotch: { right: -NOTCH / 2 },
  lower: {
    flexGrow: 1,
    justifyContent: 'center',
    gap: 24,
    padding: 24,
    paddingTop: 40,
    borderBottomLeftRadius: RADIUS,
    borderBottomRightRadius: RADIUS,
  },
  row: { flexDirection: 'row', gap: 16 },
  glyph: { height: 28, justifyContent: 'center' },
  texts: { flex: 1 },
});

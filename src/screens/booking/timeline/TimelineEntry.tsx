import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { SvgIcon } from '@/ui/pictures/SvgIcon';
import { SvgIconWrapper } from '@/ui/pictures/SvgIconWrapper';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';
import { TimelineDash } from '@/ui/timeline/TimelineDash';

/** A walk is dotted, the ride a grey line. */
export const LineType = { Dotted: 'dotted', GrayLine: 'gray' } as const;
export type LineType = (typeof LineType)[keyof typeof LineType];

type Props = PropsWithChildren<{
  lineIcon: SvgIcon;
  /** Leads to the next entry; the last one has none. */
  lineType?: LineType;
  time: string;
  latestDropoffEta?: string;
  addressText?: string;
  contentStyle?: StyleProp<ViewStyle>;
  iconStyle?: StyleProp<ViewStyle>;
}>;

export const TimelineEntry = ({
  lineIcon,
  lineType,
  time,
  latestDropoffEta,
  addressText,
  contentStyle,
  iconStyle,
  children,
}: Props) => (
  <View style={styles.entry} testID="timelineEntry">
    <View style={styles.pinColumn}>
      {lineType === LineType.GrayLine && <View style={styles.grayLine} />}
      <View style={[styles.pin, iconStyle]}>
        <SvgIconWrapper icon={lineIcon} widthFixed={PIN} heightFixed={PIN} />
      </View>
      {lineType === LineType.Dotted && <TimelineDash />}
    </View>
    <View style={[styles.content, !!lineType && styles.spaced, contentStyle]}>
      <View accessible>
        <View style={styles.headline}>
          <Text s18 fontBold>
            {time}
          </Text>
          {!!latestDropoffEta && (
            <Text variant="smSecondary" fontBold>
              {latestDropoffEta}
            </Text>
          )}
        </View>
        {!!addressText && (
          <Text variant="smSecondary" fontBold>
            {addressText}
          </Text>
        )}
      </View>
      {children}
    </View>
  </View>
);

const PIN = 16;

const styles = StyleSheet.create({
  entry: { flexDirection: 'row', gap: 20 },
  pinColumn: { width: PIN, alignItems: 'center' },
  pin: { backgroundColor: colors.white },
  // It reaches under the next entry's pin.
  grayLine: {
    position: 'absolute',
    top: 8,
    width: 4,
    height: '100%',
    backgroundColor: colors.gray30,
  },
  content: { flex: 1 },
  spaced: { paddingBottom: 20 },
  headline: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    columnGap: 8,
    marginBottom: 2,
  },
});

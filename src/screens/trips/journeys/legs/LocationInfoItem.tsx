import { StyleSheet, View } from 'react-native';
import { SvgIcon } from '@/ui/pictures/SvgIcon';
import { SvgIconWrapper } from '@/ui/pictures/SvgIconWrapper';
import { Text } from '@/ui/text/Text';
import { TimelineDash } from '@/ui/timeline/TimelineDash';
import { baseLegStyles, ICON_CIRCLE_SIZE, usePlaceStyle } from './legLayout';
import { LegTime } from './LegTime';

interface Props {
  /** Empty when it would only repeat the name. */
  address: string;
  isOrigin: boolean;
  locationName: string;
  time: number;
  timeLatest?: number;
}

/** One end of the journey. */
export const LocationInfoItem = ({ address, isOrigin, locationName, time, timeLatest }: Props) => (
  <View accessible style={baseLegStyles.row}>
    <View style={baseLegStyles.rail}>
      <SvgIconWrapper
        icon={isOrigin ? SvgIcon.Origin : SvgIcon.Destination}
        widthFixed={ICON_CIRCLE_SIZE}
        heightFixed={ICON_CIRCLE_SIZE}
      />
      {isOrigin && <TimelineDash />}
    </View>
    <View style={[baseLegStyles.texts, styles.texts, isOrigin && styles.origin]}>
      <View style={[styles.place, usePlaceStyle()]}>
        <Text s18 fontBold>
          {locationName}
        </Text>
        {!!address && <Text variant="smSecondary">{address}</Text>}
      </View>
      <LegTime ts={time} latestTs={timeLatest} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  texts: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    columnGap: 12,
    paddingTop: 6,
  },
  place: { gap: 2 },
  origin: { paddingBottom: 15 },
});

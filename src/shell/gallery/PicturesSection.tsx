/*
 * Shows profile images, then the vector icons with their names, then the bitmaps. The icons and
 * bitmaps are listed from SvgIcon and Images themselves, so new ones appear without a change here;
 * the tables below only adjust size or background. Those tables are declared after the component,
 * which works because they are read at render time, once the module has loaded.
 */
import { Image, StyleSheet, View } from 'react-native';
import { Images } from '@/ui/pictures/Images';
import { ProfileImage } from '@/ui/pictures/ProfileImage';
import { SvgIcon } from '@/ui/pictures/SvgIcon';
import { SvgIconWrapper } from '@/ui/pictures/SvgIconWrapper';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';

/**
 * Used at the default height and at 82; the other two profiles have an empty first name, or a
 * photo and no name.
 */
const RIDER = { firstName: 'Ada', lastName: 'Byron' };

/** Vector pictures as large as their screens draw them, then the bitmaps. */
export const PicturesSection = () => (
  <View style={styles.page}>
    <View style={styles.row}>
      <ProfileImage user={RIDER} />
      <ProfileImage user={RIDER} height={82} />
      <ProfileImage user={{ firstName: '' }} height={82} />
      <ProfileImage user={{ photoUrl: 'https://photos.example/missing.jpg' }} height={52} />
    </View>
    <View style={styles.row}>
      {Object.values(SvgIcon)
        .filter((icon) => typeof icon === 'number')
        .map((icon) => {
          // A numeric enum's values hold its names as well as its numbers, so the filter keeps the
          // numbers and SvgIcon[icon] finds the name again. StopPin is drawn at 8 by 8, and an
          // icon missing from SIZES at 40 by 40.
          const [widthFixed, heightFixed] = SIZES[icon] ?? [40, 40];
          return (
            <View key={icon} style={styles.entry}>
              <SvgIconWrapper icon={icon} widthFixed={widthFixed} heightFixed={heightFixed} />
              <Text variant="smSecondary">{SvgIcon[icon]}</Text>
            </View>
          );
        })}
    </View>
    <View style={styles.row}>
      {Object.entries(Images).map(([name, source]) => (
        <View key={name} style={[styles.entry, WHITE.has(name) && styles.dark]}>
          <Image source={source} style={LARGE[name]} resizeMode="contain" />
          <Text variant={WHITE.has(name) ? 'smInverted' : 'smSecondary'}>{name}</Text>
        </View>
      ))}
    </View>
  </View>
);

/**
 * Partial makes a missing entry part of the type, so the fallback above has to stay.
 */
const SIZES: Partial<Record<SvgIcon, [number, number]>> = {
  [SvgIcon.PickupPin]: [16, 16],
  [SvgIcon.DropoffPin]: [16, 16],
  [SvgIcon.CurrentAddressPin]: [16, 16],
  [SvgIcon.WalkPin]: [16, 16],
  [SvgIcon.StopPin]: [8, 8],
  [SvgIcon.KaveloCardBack]: [188, 124],
  [SvgIcon.KaveloCardFront]: [328, 216],
  [SvgIcon.KaveloMascot]: [111, 167],
  [SvgIcon.KaveloIcon]: [50, 30],
  [SvgIcon.SepaIcon]: [50, 30],
  [SvgIcon.GoogleLabel]: [144, 18],
  [SvgIcon.FleetAgreementIcon]: [133, 80],
  [SvgIcon.VisaLogo]: [65, 41],
  [SvgIcon.MasterCardLogo]: [65, 41],
  [SvgIcon.AmexLogo]: [65, 41],
  [SvgIcon.DiscoverLogo]: [65, 41],
  [SvgIcon.Origin]: [32, 32],
  [SvgIcon.Destination]: [32, 32],
  [SvgIcon.OriginMarker]: [40, 56],
  [SvgIcon.DestinationMarker]: [40, 56],
};
/**
 * A bitmap not named here gets no size of its own from this section.
 */
const LARGE: Record<string, { width: number; height: number } | undefined> = {
  loginLogo: { width: 200, height: 60 },
  activeTicketBackground: { width: 160, height: 160 },
};
/**
 * These names get a dark tile and inverted text. They must match keys of Images exactly, as a name
 * that matches none changes nothing.
 */
const WHITE = new Set(['thumbsUp', 'thumbsDown', 'externalLink', 'lyftLogoNoBg', 'uberLogo']);

/**
 * Aligning to the end puts entries of different heights on a common lower edge, so captions in a
 * row line up.
 */
const styles = StyleSheet.create({
  page: { gap: 24 },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 16, alignItems: 'flex-end' },
  entry: { gap: 4 },
  dark: { padding: 4, backgroundColor: colors.gray90 },
});

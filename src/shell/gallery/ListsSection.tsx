/*
 * Shows list rows, a card, a short timeline and icon circles, grouped under titles by Samples. The
 * constants supply the rows' data, and the section itself has no state or handlers. The last group
 * goes through the values of IListItemIcon, so a new member appears there without a change here.
 */
import { StyleSheet, View } from 'react-native';
import { BaseCard } from '@/ui/lists/BaseCard';
import { IconCircle } from '@/ui/lists/IconCircle';
import { IListItemIcon } from '@/ui/lists/IListItemIcon';
import { ListViewItem } from '@/ui/lists/ListViewItem';
import { Text } from '@/ui/text/Text';
import { lightColors } from '@/ui/theme/lightColors';
import { TimelineDash } from '@/ui/timeline/TimelineDash';
import { Samples } from './Samples';

/**
 * The fullest of the three rows, with a subtitle and an icon in its own colour; the next two each
 * leave out some of these fields.
 */
const HOME = {
  id: 'home',
  title: 'Home',
  subtitle: '1482 Arbutus Street, Vancouver',
  titleIcon: IListItemIcon.Home,
  iconColor: lightColors.favoriteHome,
};
/**
 * Has no subtitle or icon colour, and is drawn as loading and selected at once.
 */
const SCHOOL = { id: 'school', title: 'Grandson’s school', titleIcon: IListItemIcon.School };
/**
 * Has no icon, only a coloured title, as for a row that starts an action.
 */
const ADD = { id: 'add', title: 'Add a place', titleColor: lightColors.interactivePrimary };

export const ListsSection = () => (
  <>
    <Samples title="Places and other choices">
      <View style={styles.wide}>
        <ListViewItem data={HOME} />
        <ListViewItem data={SCHOOL} loading selected />
        <ListViewItem data={ADD} />
      </View>
    </Samples>
    <Samples title="A card">
      <BaseCard containerStyle={styles.card}>
        <Text>A card with a few words on it</Text>
      </BaseCard>
    </Samples>
    <Samples title="Along a way">
      <View style={styles.way}>
        <IconCircle icon="walking" backgroundColor={lightColors.textSecondary} />
        <TimelineDash dottedLineHeight={48} />
        <IconCircle icon="bus" backgroundColor={lightColors.interactivePrimary} />
      </View>
    </Samples>
    <Samples title="What a row is about">
      <View style={styles.row}>
        {Object.values(IListItemIcon).map((icon) => (
          <IconCircle key={icon} icon={icon} backgroundColor={lightColors.interactivePrimary} />
        ))}
        <IconCircle
          icon="bus"
          size={48}
          scaleWithFont
          backgroundColor={lightColors.positivePrimary}
        />
      </View>
    </Samples>
  </>
);

/**
 * The margin of -16 cancels the page's padding of 16, so rows reach its edges. With alignSelf the
 * timeline is only as wide as its content, which lets the dash be centred between the circles at
 * the left rather than across the page.
 */
const styles = StyleSheet.create({
  wide: { marginHorizontal: -16 },
  card: { padding: 16 },
  way: { alignSelf: 'flex-start', alignItems: 'center' },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
});

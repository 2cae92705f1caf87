import { StyleSheet, View } from 'react-native';
import { BaseCard } from '@/ui/lists/BaseCard';
import { CancelButton } from '@/ui/lists/CancelButton';
import { FormSubmitButton } from '@/ui/lists/FormSubmitButton';
import { IconCircle } from '@/ui/lists/IconCircle';
import { IListItemIcon } from '@/ui/lists/IListItemIcon';
import { ListViewItem } from '@/ui/lists/ListViewItem';
import { TextButton } from '@/ui/lists/TextButton';
import { Text } from '@/ui/text/Text';
import { lightColors } from '@/ui/theme/lightColors';

const HOME = {
  id: 'home',
  title: 'Home',
  subtitle: '1482 Arbutus Street, Vancouver',
  titleIcon: IListItemIcon.Home,
  iconColor: lightColors.favoriteHome,
};
const SCHOOL = { id: 'school', title: 'Grandson’s school', titleIcon: IListItemIcon.School };
const ADD = { id: 'add', title: 'Add a place', titleColor: lightColors.interactivePrimary };

export const ListsSection = () => (
  <View style={styles.column}>
    <View style={styles.wide}>
      <ListViewItem data={HOME} />
      <ListViewItem data={SCHOOL} loading selected />
      <ListViewItem data={ADD} />
    </View>
    <BaseCard containerStyle={styles.card}>
      <Text>A card with a few words on it</Text>
      <TextButton text="Resend the code" textVariant="interactive" />
      <TextButton
        text="Call instead"
        textVariant="smInteractive"
        containerStyle={styles.link}
        leftIconProps={{
          icon: 'phone',
          color: lightColors.interactivePrimary,
          scaleWithFont: true,
        }}
        rightIconProps={{ icon: 'chevron-right', size: 12, color: lightColors.interactivePrimary }}
      />
    </BaseCard>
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
    <CancelButton title="Remove payment method" />
    <CancelButton title="Remove payment method" loading />
    <FormSubmitButton handleSubmit={() => {}} />
  </View>
);

const styles = StyleSheet.create({
  column: { gap: 16 },
  wide: { marginHorizontal: -16 },
  card: { padding: 16 },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  link: { flexDirection: 'row', gap: 8 },
});

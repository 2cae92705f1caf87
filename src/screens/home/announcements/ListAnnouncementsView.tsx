/*
 * Lists the announcements of the store as cards, or a line of text when there are none. It
 * requests nothing itself and shows what the store already holds.
 */
import { observer } from 'mobx-react-lite';
import { FlatList, StyleSheet } from 'react-native';
import { AnnouncementStore } from '@/app/announcements/AnnouncementStore';
import { st } from '@/app/texts/st';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';
import { AnnouncementItem } from './AnnouncementItem';

interface Props {
  handleActionPress: (link: string) => void;
}

/**
 * The ids serve as React keys, so they must be unique within the list.
 */
export const ListAnnouncementsView = observer(({ handleActionPress }: Props) => (
  <FlatList
    data={AnnouncementStore.announcements}
    keyExtractor={({ id }) => id}
    renderItem={({ item }) => (
      <AnnouncementItem announcement={item} handleActionPress={handleActionPress} />
    )}
    ListEmptyComponent={
      <Text textCenter p16>
        {st.screens.listAnnouncements.noListAnnouncements()}
      </Text>
    }
    style={styles.list}
    contentContainerStyle={styles.content}
  />
));

const styles = StyleSheet.create({
  list: { backgroundColor: colors.gray4 },
  content: { paddingTop: 10 },
});

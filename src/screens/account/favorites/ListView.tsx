import { FlatList, StyleSheet, useWindowDimensions, View } from 'react-native';
import { type ListItem, ListViewItem } from '@/ui/lists/ListViewItem';
import { colors } from '@/ui/theme/colors';

export const ListView = ({ data }: { data: ListItem[] }) => {
  const { height } = useWindowDimensions();

  return (
    <FlatList
      data={data}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => <ListViewItem data={item} testID={item.title} />}
      ItemSeparatorComponent={Separator}
      style={[styles.list, { maxHeight: height }]}
    />
  );
};

const Separator = () => <View style={styles.separator} />;

const styles = StyleSheet.create({
  list: { backgroundColor: colors.gray4 },
  separator: { height: 1, backgroundColor: colors.gray3 },
});

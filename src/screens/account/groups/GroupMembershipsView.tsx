import { FlatList, StyleSheet, View } from 'react-native';
import { st } from '@/app/texts/st';
import type { GroupMembership } from '@/domain/records/GroupMembership';
import { SettingsListItem } from '@/ui/settings/SettingsListItem';
import { FetchFailure } from '@/ui/state/FetchFailure';
import { ScreenSpinner } from '@/ui/state/ScreenSpinner';
import type { Fetched } from '@/ui/state/useFetched';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';

interface Props {
  memberships: Fetched<GroupMembership[]>;
  onJoin: () => void;
  onShowGroup: (membership: GroupMembership) => void;
}

/** The groups that the rider belongs to, and the way into another. */
export const GroupMembershipsView = ({ memberships, onJoin, onShowGroup }: Props) => {
  const { answer = [], error } = memberships;
  if (memberships.isLoading) return <ScreenSpinner />;

  return (
    <FlatList
      style={styles.list}
      data={error ? [] : answer}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => (
        <SettingsListItem
          id={item.id}
          title={item.group.name}
          onPressItem={() => onShowGroup(item)}
        />
      )}
      ListHeaderComponent={
        <>
          <SettingsListItem id="join" title={texts.joinGroup()} onPressItem={onJoin} />
          {!!error && <FetchFailure {...memberships} />}
          {!error && answer.length > 0 && (
            <View style={styles.joined}>
              <Text variant="smSecondary" upper fontBold accessibilityRole="header">
                {texts.joinedTitle()}
              </Text>
            </View>
          )}
        </>
      }
    />
  );
};

const texts = st.screens.group;

const styles = StyleSheet.create({
  list: { backgroundColor: colors.gray4 },
  joined: { paddingHorizontal: 16, paddingTop: 24, paddingBottom: 8 },
});

import { FlatList, StyleSheet, View } from 'react-native';
import { st } from '@/app/texts/st';
import type { GroupMembership } from '@/domain/records/GroupMembership';
import { SettingsListItem } from '@/ui/settings/SettingsListItem';
import { Text } from '@/ui/text/Text';
import { FetchFailure } from '../FetchFailure';
import { ScreenSpinner } from '../ScreenSpinner';

interface Props {
  /** None while they can't be had. */
  memberships?: readonly GroupMembership[];
  isLoading: boolean;
  error?: unknown;
  onRetry: () => Promise<void>;
  onJoin: () => void;
  onShowGroup: (membership: GroupMembership) => void;
}

/** The groups that the rider belongs to, and the way into another. */
export const GroupMembershipsView = ({
  memberships = [],
  isLoading,
  error,
  onRetry,
  onJoin,
  onShowGroup,
}: Props) => {
  if (isLoading) return <ScreenSpinner />;

  return (
    <FlatList
      data={error ? [] : memberships}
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
          {!!error && <FetchFailure error={error} onRetry={onRetry} />}
          {!error && memberships.length > 0 && (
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
  joined: { paddingHorizontal: 16, paddingTop: 24, paddingBottom: 8 },
});

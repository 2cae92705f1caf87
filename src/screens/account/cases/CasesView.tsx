import { observer } from 'mobx-react-lite';
import { FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { st } from '@/app/texts/st';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';
import { FetchFailure } from '../FetchFailure';
import { ScreenSpinner } from '../ScreenSpinner';
import { CasesListItem } from './CasesListItem';
import type { CaseRow } from './getCaseRows';

interface Props {
  /** None while they can't be had. */
  cases?: readonly CaseRow[];
  isLoading: boolean;
  error?: unknown;
  onRetry: () => Promise<void>;
}

export const CasesView = observer(({ cases, isLoading, error, onRetry }: Props) => {
  const { bottom } = useSafeAreaInsets();
  if (isLoading) return <ScreenSpinner />;

  return (
    <FlatList
      testID="cases"
      data={cases}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => <CasesListItem {...item} />}
      ItemSeparatorComponent={Divider}
      ListHeaderComponent={
        <>
          <View style={styles.padded}>
            <Text>{getHeaderText()}</Text>
          </View>
          <Divider />
        </>
      }
      ListEmptyComponent={cases ? <EmptyList /> : <FetchFailure error={error} onRetry={onRetry} />}
      ListFooterComponent={cases?.length ? Divider : null}
      contentContainerStyle={{ paddingBottom: bottom }}
    />
  );
});

const texts = st.screens.cases;

function getHeaderText(): string {
  const orgName = AuthenticatorHelper.organization?.name;
  return orgName ? texts.description({ orgName }) : texts.descriptionNoOrgName();
}

const EmptyList = () => (
  <View style={[styles.padded, styles.white]}>
    <Text variant="secondary">{texts.descriptionNoCases()}</Text>
  </View>
);

const Divider = () => <View style={styles.divider} />;

const styles = StyleSheet.create({
  padded: { padding: 16 },
  white: { backgroundColor: colors.white },
  divider: { height: 1, backgroundColor: colors.gray3 },
});

import { observer } from 'mobx-react-lite';
import { FlatList, StyleSheet, View } from 'react-native';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { st } from '@/app/texts/st';
import { Divider } from '@/ui/lists/Divider';
import { FetchFailure } from '@/ui/state/FetchFailure';
import { ScreenSpinner } from '@/ui/state/ScreenSpinner';
import type { Fetched } from '@/ui/state/useFetched';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';
import { CasesListItem } from './CasesListItem';
import type { CaseRow } from './getCaseRows';

export const CasesView = observer(({ cases }: { cases: Fetched<CaseRow[]> }) => {
  if (cases.isLoading) return <ScreenSpinner />;

  return (
    <FlatList
      testID="cases"
      style={styles.list}
      data={cases.answer}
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
      ListEmptyComponent={cases.answer ? <EmptyList /> : <FetchFailure {...cases} />}
      ListFooterComponent={cases.answer?.length ? Divider : null}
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

const styles = StyleSheet.create({
  list: { backgroundColor: colors.gray4 },
  padded: { padding: 16 },
  white: { backgroundColor: colors.white },
});

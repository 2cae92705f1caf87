import { observer } from 'mobx-react-lite';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { FarePassScreenStateType } from '@/app/navigation/FarePassScreenStateType';
import { st } from '@/app/texts/st';
import { CurrencyHelper } from '@/domain/currency/CurrencyHelper';
import { FarePassType } from '@/domain/enumerations/FarePassType';
import type { FarePass } from '@/domain/records/FarePass';
import { RetryButton } from '@/ui/buttons/RetryButton';
import { TextButton } from '@/ui/buttons/TextButton';
import { SettingsList, type SettingsListRow } from '@/ui/settings/SettingsList';
import { SettingsListItemType } from '@/ui/settings/SettingsListItemType';
import { ScreenSpinner } from '@/ui/state/ScreenSpinner';
import { useFetched } from '@/ui/state/useFetched';
import { Text } from '@/ui/text/Text';
import { lightColors } from '@/ui/theme/lightColors';
import type { FarePassParams } from './FarePass';
import { FarePassCard } from './FarePassCard';
import { FarePassIcon } from './FarePassIcon';
import { FarePassStore } from './FarePassStore';
import { getAllocationParams } from './getAllocationParams';

interface Props {
  handleNavigateFarePassHistoryList: () => void;
  handleNavigateViewFarePass: (params: FarePassParams) => void;
}

const texts = st.screens.farePasses;

export const FarePassListView = observer(
  ({ handleNavigateFarePassHistoryList, handleNavigateViewFarePass }: Props) => {
    const { answer: hasCome, isLoading, refresh } = useFetched(updateFarePassStore);
    if (isLoading) return <ScreenSpinner />;

    const hasFailed = !hasCome;

    const allocations = [
      ...FarePassStore.activeFarePassAllocations.values(),
      ...FarePassStore.upcomingFarePassAllocations.values(),
    ];
    const farePasses = getFarePassesOnSale();

    const openFarePass = (farePassId: string) => {
      const { name: farePassName } = FarePassStore.getFarePass(farePassId);
      const state = { type: FarePassScreenStateType.FarePass, farePassId } as const;
      handleNavigateViewFarePass({ farePassName, state });
    };

    return (
      <View testID="farePassesView" style={styles.screen}>
        <SettingsList
          data={farePasses.map(toRow)}
          onPressItem={openFarePass}
          listHeaderComponent={
            <>
              <View style={styles.block}>
                <View style={styles.titles}>
                  <Text variant="header" flexShrink1>
                    {texts.yourPasses()}
                  </Text>
                  <TextButton
                    text={texts.passHistory()}
                    textVariant="interactive"
                    rightIconProps={{
                      icon: 'chevron-right',
                      size: 12,
                      color: lightColors.interactivePrimary,
                    }}
                    containerStyle={styles.history}
                    onPress={handleNavigateFarePassHistoryList}
                  />
                </View>
                {allocations.map((allocation) => (
                  <TouchableOpacity
                    key={allocation.id}
                    accessibilityRole="button"
                    onPress={() => handleNavigateViewFarePass(getAllocationParams(allocation))}
                  >
                    <FarePassCard farePass={allocation.farePass} allocation={allocation} />
                  </TouchableOpacity>
                ))}
                {hasFailed && <RetryButton onRetryPress={refresh} />}
                {!hasFailed && allocations.length === 0 && (
                  <Text variant="secondary">{texts.noPasses()}</Text>
                )}
              </View>
              {(!hasFailed || farePasses.length > 0) && (
                <View style={styles.block}>
                  <Text variant="header">{texts.purchasePass()}</Text>
                  {farePasses.length === 0 && (
                    <Text variant="secondary">{texts.noPassesToPurchase()}</Text>
                  )}
                </View>
              )}
            </>
          }
        />
      </View>
    );
  },
);

/** Tells whether both answers came. */
async function updateFarePassStore(): Promise<boolean> {
  const hasAllocations = await FarePassStore.updateActiveFarePassAllocations();
  const hasPasses = await FarePassStore.updateFarePasses();
  return hasAllocations && hasPasses;
}

/** Credit first, then passes for a time. */
function getFarePassesOnSale(): FarePass[] {
  const onSale = [...FarePassStore.farePasses.values()].filter(FarePassStore.isFarePassPurchasable);
  return [FarePassType.StoredValue, FarePassType.TimeBased].flatMap((type) =>
    onSale.filter((farePass) => farePass.type === type),
  );
}

const toRow = ({ id, name, cost, currency, color }: FarePass): SettingsListRow => ({
  id,
  type: SettingsListItemType.List,
  title: name,
  subTitle: CurrencyHelper.format(cost, currency),
  iconComponent: <FarePassIcon color={color} />,
});

const styles = StyleSheet.create({
  screen: { flex: 1 },
  block: { padding: 16, gap: 16 },
  titles: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 16,
  },
  history: { flexDirection: 'row', gap: 6 },
});

import { observer } from 'mobx-react-lite';
import { st } from '@/app/texts/st';
import { FarePassAllocationStatus } from '@/domain/enumerations/FarePassAllocationStatus';
import type { FarePassAllocation } from '@/domain/records/FarePassAllocation';
import { DateTime } from '@/domain/time/DateTime';
import { SettingsList, type SettingsListRow } from '@/ui/settings/SettingsList';
import { SettingsListItemType } from '@/ui/settings/SettingsListItemType';
import { EmptyNote } from '@/ui/state/EmptyNote';
import { FetchFailure } from '@/ui/state/FetchFailure';
import { ScreenSpinner } from '@/ui/state/ScreenSpinner';
import { useFetched } from '@/ui/state/useFetched';
import type { FarePassParams } from './FarePass';
import { FarePassIcon } from './FarePassIcon';
import { FarePassStore } from './FarePassStore';
import { getAllocationParams } from './getAllocationParams';
import { getFarePassName } from './getFarePassName';

interface Props {
  handleNavigateViewFarePass: (params: FarePassParams) => void;
}

const texts = st.screens.farePassHistoryList;

export const FarePassHistoryListView = observer(({ handleNavigateViewFarePass }: Props) => {
  const {
    answer: hasCome,
    isLoading,
    refresh,
  } = useFetched(FarePassStore.updateInactiveFarePassAllocations);

  const allocations = [...FarePassStore.inactiveFarePassAllocations.values()];
  if (allocations.length === 0) {
    if (hasCome) return <EmptyNote icon="ticket" text={texts.noPassHistory()} />;
    if (hasCome === undefined) return <ScreenSpinner />;
    return <FetchFailure refresh={refresh} isRetrying={isLoading} />;
  }

  return (
    <SettingsList
      data={allocations.map(toRow)}
      onPressItem={(id) =>
        handleNavigateViewFarePass(getAllocationParams(FarePassStore.getFarePassAllocation(id)))
      }
    />
  );
});

const toRow = (allocation: FarePassAllocation): SettingsListRow => {
  const { id, farePass, createdAt, status } = allocation;
  return {
    id,
    type: SettingsListItemType.List,
    title: getFarePassName(farePass, allocation),
    subTitle: `${DateTime.unix(createdAt).format('LL')} • ${getStatusText(status)}`,
    iconComponent: <FarePassIcon color={farePass.color} />,
  };
};

/** Active ones aren't listed here. A later version of the platform may know more statuses. */
const getStatusText = (status: FarePassAllocationStatus): string =>
  status === FarePassAllocationStatus.Active ? '' : (texts[status]?.() ?? status);

import { compareStructural, computed } from 'mobx';
import { observer } from 'mobx-react-lite';
import { type ComponentProps, useMemo } from 'react';
import { StyleSheet } from 'react-native';
import type { EstimateStore } from '@/app/booking/EstimateStore';
import { isLyftPassOffered } from '@/app/booking/lyftPass';
import { readFailure } from '@/app/errors/readFailure';
import { JourneyStore } from '@/app/journeys/JourneyStore';
import { st } from '@/app/texts/st';
import { ErrorName } from '@/domain/errors/ErrorName';
import { FetchFailure } from '@/ui/state/FetchFailure';
import { Text } from '@/ui/text/Text';
import { RideOptionsJourneysList } from '../journeys/RideOptionsJourneysList';
import { NoRideOptionsCard } from '../NoRideOptionsCard';
import {
  getNumberOfRideOptions,
  getShowSectionTitles,
  isMultimodalEnabled,
} from '../RideOptionsHelpers';
import { ServiceHours } from '../services/ServiceHours';
import { RideOptionsServicesList } from './RideOptionsServicesList';

type ListProps = ComponentProps<typeof RideOptionsServicesList>;
interface Props extends Pick<ListProps, 'hub' | 'estimateStore' | 'estimateInput' | 'position'> {
  /** Looks for services once more. */
  handleRetry: () => Promise<void>;
}

/** The ride options, or why there are none. */
export const RideOptionsContent = observer(({ handleRetry, ...listProps }: Props) => {
  const { hub, estimateStore, estimateInput } = listProps;
  const { estimateServices, estimateError } = estimateStore;
  const { hasServices, hasRides, hasOptions, showSectionTitles } = useSections(estimateStore);
  const { name, message } = readFailure(estimateError);

  if (name === ErrorName.UserBannedError) {
    return (
      <Text variant="secondary" textCenter style={styles.message}>
        {st.components.userBannedCard.info()}
      </Text>
    );
  }
  if (!estimateServices && !hasOptions) {
    return <FetchFailure message={st.errors.networkError()} refresh={handleRetry} />;
  }
  const isClosed = name === ErrorName.RequestNotInServiceHoursError;
  const hours = !hasServices && !!estimateServices?.length && (isClosed || !estimateError) && (
    <ServiceHours
      estimatesUserInput={estimateInput}
      estimateServices={estimateServices}
      isBesideOptions={hasOptions}
    />
  );
  if (!hasOptions) {
    return (
      hours || (
        <NoRideOptionsCard
          errorMessage={message}
          estimateId={estimateStore.getSelectedEstimate(hub.selectedRideOptionId)?.id ?? null}
        />
      )
    );
  }
  const shownAs = {
    showSectionTitles,
    accessibilityLabel: st.components.rideOptionsCard.headerText(),
  };
  return (
    <>
      {hasRides && <RideOptionsServicesList {...listProps} {...shownAs} />}
      <RideOptionsJourneysList {...listProps} {...shownAs} />
      {hours}
    </>
  );
});

/** A refreshed estimate changes the list only when it is the first or the last one. */
const useSections = (store: EstimateStore) =>
  useMemo(
    () =>
      computed(
        () => {
          const services = [store.estimateServices, store.estimateResponseMap] as const;
          const { journeyEstimates, mixedJourneys, transitJourneys, walkingOnlyJourney } =
            JourneyStore;
          const journeys = [mixedJourneys, transitJourneys, walkingOnlyJourney];
          const hasServices = getNumberOfRideOptions(...services) > 0;
          const hasPass = isLyftPassOffered(store);
          const hasJourneys = isMultimodalEnabled() && !!journeyEstimates?.length;
          return {
            hasServices,
            hasRides: hasServices || hasPass,
            hasOptions: hasServices || hasPass || hasJourneys,
            showSectionTitles:
              getShowSectionTitles(...services, ...journeys) || (hasPass && hasJourneys),
          };
        },
        { equals: compareStructural },
      ),
    [store],
  ).get();

const styles = StyleSheet.create({ message: { padding: 16 } });

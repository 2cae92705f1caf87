import { demandRecord } from '@/app/answers/demandRecord';
import { isId, isList, isNumber, recordWith } from '@/app/persistence/storedFields';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { LegMode } from '@/domain/enumerations/LegMode';
import { ListJourneyType } from '@/domain/enumerations/ListJourneyType';
import { OrderDirection } from '@/domain/enumerations/OrderDirection';
import type { Journey } from '@/domain/records/Journey';
import { getReadingApi, getWritingApi } from './getApi';
import { sendChange } from './sendChange';

/** Ways to travel by several modes. */
export const getJourneyOptions = async (query: object) =>
  getReadingApi().journeyOptions.list(query);

export const postJourney = (journey: Pick<Journey, 'legs'>): Promise<Journey> =>
  sendChange(
    async () => demandRecord(await getWritingApi().journeyResource.post(journey), isDrawable),
    () => findBookedJourney(getEstimateIds(journey)),
  );

/** Without these, the booked journey can't be drawn. */
const isDrawable = recordWith({
  id: isId,
  scheduledMinStartTs: isNumber,
  scheduledMaxEndTs: isNumber,
  legs: isList,
});

export const cancelJourney = (journeyId: string, changes: object): Promise<Journey> =>
  sendChange(
    async () => demandRecord(await getWritingApi().journeyResource.patch(journeyId, changes)),
    async () => {
      const journey = await getJourney(journeyId);
      return journey.cancelledTs ? journey : null;
    },
  );

export const getJourney = async (journeyId: string) =>
  demandRecord(await getReadingApi().journeyResource.get(journeyId), isDrawable);

export const listJourney = async (query: object) =>
  getReadingApi().journeyResource.list(ofRider(query));

export const getActiveJourney = async (query: object) =>
  demandRecord(await getReadingApi().journeyResource.listActiveJourneys(ofRider(query)), 'data')
    .data;

/** The journey whose rides were booked at these estimates, unless it is over or never was. */
export async function findBookedJourney(
  estimateIds: readonly string[],
): Promise<Journey | undefined> {
  const newestFirst = {
    listType: ListJourneyType.SCHEDULED,
    orderBy: 'createdAt',
    orderDirection: OrderDirection.Descending,
  };
  const { data } = demandRecord(await listJourney(newestFirst), 'data');
  const found = data.find(
    // In a list, the platform may leave out the legs.
    (booked) => booked.legs && getEstimateIds(booked).some((id) => estimateIds.includes(id)),
  );
  return found && demandRecord(found, isDrawable);
}

export const getEstimateIds = ({ legs }: Pick<Journey, 'legs'>): string[] =>
  legs.flatMap((leg) => (leg.mode === LegMode.OnDemand ? [leg.estimateId] : []));

const ofRider = (query: object) => ({ riderId: AuthenticatorHelper.getRider().id, ...query });

import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { getAuthedApi, getReadingApi } from './getApi';

/** Ways to travel by several modes. */
export const getJourneyOptions = async (query: object) =>
  getReadingApi().journeyOptions.list(query);

export const postJourney = async (journey: object) => getAuthedApi().journeyResource.post(journey);

export const cancelJourney = async (journeyId: string, changes: object) =>
  getAuthedApi().journeyResource.patch(journeyId, changes);

export const getJourney = async (journeyId: string) =>
  getReadingApi().journeyResource.get(journeyId);

export const listJourney = async (query: object) =>
  getReadingApi().journeyResource.list(ofRider(query));

export const getActiveJourney = async (query: object) =>
  (await getReadingApi().journeyResource.listActiveJourneys(ofRider(query))).data;

const ofRider = (query: object) => ({ riderId: AuthenticatorHelper.getRider().id, ...query });

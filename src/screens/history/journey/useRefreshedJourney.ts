import { useState } from 'react';
import { isSameAnswer } from '@/app/answers/isSameAnswer';
import { getJourney } from '@/app/requests/journeys';
import type { Journey } from '@/domain/records/Journey';
import { useTripPoll } from '../useTripPoll';

/** The journey as the platform knows it now; null until the first answer. */
export function useRefreshedJourney(id: string): Journey | null {
  const [journey, setJourney] = useState<Journey | null>(null);
  useTripPoll({
    immediately: true,
    fetchTrip: () => getJourney(id),
    onFetched: (fetched) => setJourney((shown) => (isSameAnswer(shown, fetched) ? shown : fetched)),
  });
  return journey;
}

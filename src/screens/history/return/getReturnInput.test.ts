import type { AutoSuggestion } from '@/app/suggestions/AutoSuggestion';
import { getReturnInput } from './getReturnInput';
import type { BookedTrip } from './ReturnTripScreen';

const [library, home] = ['Library', 'Home'].map(
  (name) => ({ type: 'place', name, address: name }) as unknown as AutoSuggestion,
);
const EIGHT = 1_773_216_000;

const choices = {
  riders: [{ type: 'adult', count: 2 }],
  numRiders: 2,
  paymentMethodId: 'card',
  paymentMethodTypeId: null,
  notes: 'Blue door',
};
const wheelchair = [{ type: 'wheelchair', count: 1 }];

test.each([
  [
    'ride',
    {
      request: {
        ...choices,
        accessibilityFeatures: wheelchair,
        estimatedDropoffTime: { ts: EIGHT + 1800, minTs: EIGHT, maxTs: EIGHT + 2400 },
      },
    },
  ],
  [
    'journey',
    {
      journey: { scheduledMaxEndTs: EIGHT + 2400 },
      userInput: { ...choices, accessibilityFeatures: { wheelchair: 1, serviceAnimal: 0 } },
    },
  ],
])('the way back from a %s is for the same riders, an hour after its arrival', (_, trip) => {
  const input = getReturnInput(trip as unknown as BookedTrip, library!, home!);
  expect(input).toMatchObject({
    ...choices,
    accessibilityFeatures: wheelchair,
    requestedPickupAddress: 'Library',
    requestedDropoffAddress: 'Home',
    estimatedPickupTime: EIGHT + 6000,
  });
});

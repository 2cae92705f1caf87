/*
 * Checks how the query of a link becomes a trip to estimate: which texts count as numbers, which
 * time wins, and what the rider's saved defaults add. The look-up of places is replaced by one
 * that returns its input, so the assertions see the trip as the handler built it.
 */
import { ParseEstimateHelper } from '@/app/booking/ParseEstimateHelper';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import type { Rider } from '@/domain/records/Rider';
import { HomeDeepLinkHandler } from './HomeDeepLinkHandler';

const parseEstimate = jest
  .spyOn(ParseEstimateHelper, 'parseEstimate')
  .mockImplementation(async (input) => input);

/**
 * Spaces around a number and a missing leading zero are allowed: ' 49 ' gives 49 and '.5' gives
 * 0.5. The expected coordinates put longitude first.
 */
const trip = {
  requestedPickupLatitude: '49.25',
  requestedPickupLongitude: '-123.1',
  requestedDropoffLatitude: ' 49 ',
  requestedDropoffLongitude: '.5',
};

// With both times given, the pickup at 20 wins and the drop-off stays null. An unreadable pickup
// such as 'soon' lets the drop-off at 30 through, and an unreadable number of riders falls back to
// 1.
test.each([
  [{}, { requestedPickupTs: null, requestedDropoffTs: null }, 1],
  [{ requestedPickupTs: '20', requestedDropoffTs: '30' }, { requestedPickupTs: 20 }, 1],
  [{ requestedPickupTs: 'soon', requestedDropoffTs: '30' }, { requestedDropoffTs: 30 }, 1],
  [{ numRiders: '3' }, {}, 3],
  [{ numRiders: 'many' }, {}, 1],
])('a link with %j asks for %j and %i riders', async (more, times, count) => {
  const link = await HomeDeepLinkHandler.handleEstimateLink({ ...trip, ...more, serviceId: 'bus' });
  expect(link).toMatchObject({
    estimateInput: {
      requestedPickupLocation: { coordinates: [-123.1, 49.25] },
      requestedDropoffLocation: { coordinates: [0.5, 49] },
      requestedPickupTs: null,
      requestedDropoffTs: null,
      ...times,
      riders: [{ type: 'adult', count }],
    },
    serviceId: 'bus',
  });
});

// A number in the link replaces the saved riders, here one senior by two adults. Accessibility
// features and notes stay either way.
test.each([
  [{}, [{ type: 'senior', count: 1 }]],
  [{ numRiders: '2' }, [{ type: 'adult', count: 2 }]],
])('a link with %j keeps what its rider always needs, and asks for %j', async (more, riders) => {
  AuthenticatorHelper.rider = {
    defaultRiders: [{ type: 'senior', count: 1 }],
    defaultAccessibilityFeatures: [{ type: 'wheelchair', count: 1 }],
    defaultNotes: 'Ring twice',
  } as Rider;
  const link = await HomeDeepLinkHandler.handleEstimateLink({ ...trip, ...more });
  expect(link).toMatchObject({
    estimateInput: { riders, accessibilityFeatures: { wheelchair: 1 }, notes: 'Ring twice' },
  });
});

// A bare Number() would turn blanks into 0, '0x10' into 16 and '1e999' into Infinity, and
// parseFloat would read '1,5' as 1. None of these may pass as a latitude.
test.each([undefined, '', '  ', 'here', '1e999', '0x10', '1,5'])(
  'a link whose latitude is %j is ignored',
  async (requestedPickupLatitude) => {
    parseEstimate.mockClear();
    const query = { ...trip, requestedPickupLatitude } as Record<string, string>;
    await expect(HomeDeepLinkHandler.handleEstimateLink(query)).resolves.toBeUndefined();
    expect(parseEstimate).not.toHaveBeenCalled();
  },
);

// Unlike a bad coordinate, which gives undefined, this gives a link whose trip is null.
test('places that can’t be found give no trip', async () => {
  parseEstimate.mockResolvedValueOnce(null);
  await expect(HomeDeepLinkHandler.handleEstimateLink(trip)).resolves.toMatchObject({
    estimateInput: null,
  });
});

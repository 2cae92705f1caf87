import type { EstimateInput } from '@/app/booking/EstimateInput';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import type { Estimate } from '@/domain/records/Estimate';
import type { Rider } from '@/domain/records/Rider';
import { RequestPostBodyBuilder } from './RequestPostBodyBuilder';

test('books what was estimated, in the rider’s words', () => {
  AuthenticatorHelper.optimisticallyUpdateRider({ id: 'rider' } as Rider);
  const input = {
    requestedPickupAddress: 'My door',
    notes: null,
    paymentMethodId: 'card',
    accessibilityFeatures: { wheelchair: 2 },
    requestedPickupTs: 100,
  };
  const estimate = {
    id: 'estimate',
    requestedPickupAddress: '1 Main St',
    riders: [{ type: 'adult', count: 1 }],
    accessibilityFeatures: [{ type: 'wheelchair', count: 1 }],
    lockedToDutyId: null,
  } as Estimate;
  const sent = JSON.parse(JSON.stringify(RequestPostBodyBuilder.build(input, estimate, null)));
  expect(sent).toEqual({
    riderId: 'rider',
    estimateId: 'estimate',
    requestedPickupAddress: 'My door',
    riders: [{ type: 'adult', count: 1 }],
    accessibilityFeatures: [{ type: 'wheelchair', count: 1 }],
    notes: null,
    metadata: {},
    lockedToDutyId: null,
  });
});

test('an estimate that leaves out its lists books what the rider asked for', () => {
  const riders = [{ type: 'adult' as const, count: 2 }];
  const estimate = { riders: null, accessibilityFeatures: null } as unknown as Estimate;
  const build = (input: EstimateInput) => RequestPostBodyBuilder.build(input, estimate, null);
  expect(build({ riders, accessibilityFeatures: { wheelchair: 1, bike: 0 } })).toMatchObject({
    riders,
    accessibilityFeatures: [{ type: 'wheelchair', count: 1 }],
  });
  expect(build({})).toMatchObject({ accessibilityFeatures: [] });
});

test.each([null, []])('an estimate whose riders are %j books one adult', (riders) => {
  const estimate = { riders } as unknown as Estimate;
  const oneAdult = [{ type: 'adult', count: 1 }];
  expect(RequestPostBodyBuilder.build({}, estimate, null)).toMatchObject({ riders: oneAdult });
  expect(RequestPostBodyBuilder.build({ riders: [] }, estimate, null).riders).toEqual(oneAdult);
});

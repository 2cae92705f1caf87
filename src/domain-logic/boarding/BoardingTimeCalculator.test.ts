import type { Slot } from '@/domain-logic/slots/Slot';
import { BoardingTimeCalculator } from './BoardingTimeCalculator';

const services = new Map([
  [
    's1',
    {
      baseBoardingTime: 30,
      accessibilityFeatures: [{ type: 'wheelchair' as const, defaultExtraBoardingTime: 120 }],
    },
  ],
  ['s2', { baseBoardingTime: 45, accessibilityFeatures: [] }],
]);
const wheelchairs = (count: number) => [{ type: 'wheelchair' as const, count }];
const requests = new Map([
  ['wheelchair', { serviceId: 's1', accessibilityFeatures: wheelchairs(1) }],
  ['wheelchairs', { serviceId: 's1', accessibilityFeatures: wheelchairs(2) }],
  ['unlisted', { serviceId: 's2', accessibilityFeatures: wheelchairs(2) }],
  ['plain', { serviceId: 's2' }],
  ['flagged', { serviceId: 's1', accessibilityFeatures: wheelchairs(1), flagDownDutyId: 'd1' }],
  ['homeless', { serviceId: 's3' }],
]);
const breaks = new Map([['b1', { breakLength: 900 }]]);
const logger = { warn: jest.fn() };

const board = (requestId: string): Slot => ({ type: 'pickup', requestId });
const rest: Slot = { type: 'driverBreak', driverBreakId: 'b1' };
const calculate = (...bins: Slot[][]) =>
  BoardingTimeCalculator.calculateBoardingTimes(
    services,
    bins.map((slots) => ({ slots })),
    requests,
    breaks,
    logger,
  );

test.each([
  [[board('wheelchair'), board('plain')], 45 + 120],
  [[board('wheelchairs'), board('plain')], 45 + 240],
  [[board('wheelchair'), board('wheelchair')], 30 + 240],
  [[board('unlisted')], 45 + 120],
  [[rest], 900],
  [[board('flagged'), board('unknown')], 0],
  [[{ ...board('flagged'), driverBreakId: 'b1' }], 900],
  [[{ ...board('plain'), driverBreakId: 'b1' }], 45],
])('%j take %d seconds', (slots, seconds) => {
  expect(calculate(slots, [])).toEqual([seconds, 0]);
});

test('the last bin takes no time, and neither does an empty schedule', () => {
  expect(calculate([board('plain')], [rest], [board('plain')])).toEqual([45, 900, 0]);
  expect(calculate()).toEqual([0]);
});

test('a need that the service does not list is told once', () => {
  logger.warn.mockClear();
  calculate([board('unlisted')], []);
  expect(logger.warn.mock.calls).toEqual([
    [
      'Missing accessibility feature: {"type":"wheelchair","count":2}',
      {
        serviceBoardingInfo: services.get('s2'),
        request: requests.get('unlisted'),
        accessibilityFeatureProvider: 'service',
      },
    ],
  ]);
});

test('a request of an unknown service stops the calculation', () => {
  expect(() => calculate([board('homeless')], [])).toThrow(
    expect.objectContaining({
      message: 'Missing boarding info for service s3',
      metadata: { serviceId: 's3', serviceIdWithSettings: ['s1', 's2'] },
    }),
  );
});

test('asked for alone, a flag-down request takes its time too', () => {
  const request = requests.get('flagged')!;
  const info = services.get('s1')!;
  expect(BoardingTimeCalculator.evaluateRequestBoardingTime(info, request, logger)).toBe(150);
});

import type { PartnerCost } from '@/domain/records/PartnerCost';
import type { Position } from '@/domain/records/Geometry';
import type { OpenCall } from '../frame/Call';
import { fail } from '../frame/Failure';
import { openRoute, type Family } from '../frame/route';
import { distance } from '../geometry';
import { outsidePage } from '../outsidePage';

/** The ride-hailing partner, and the service that counts how the app is used. */
export const partnersFamily: Family = {
  routes: [
    openRoute(
      'GET /api/costs',
      (call): { cost_estimates: PartnerCost[] } => {
        const metres = distance(readEnd(call, 'start'), readEnd(call, 'end')) * 1.3;
        const cents = Math.round(450 + metres * 0.14);
        const estimate = (rideType: string, factor: number) => ({
          ride_type: rideType,
          estimated_cost_cents_min: Math.round(cents * factor),
          estimated_cost_cents_max: Math.round(cents * factor * 1.25),
          estimated_duration_seconds: Math.round(metres / 8),
        });
        return { cost_estimates: [estimate('lyft_xl', 1.6), estimate('lyft', 1)] };
      },
      { host: 'both' },
    ),
    openRoute('GET /ride', ({ query }) => outsidePage(`Asked for: ${JSON.stringify(query)}`, []), {
      host: 'both',
    }),
    openRoute(
      'GET /track',
      ({ query, received }) => {
        // Base64 comes as it is, so its plus signs were read as blanks.
        const data = query.text('data')?.replaceAll(' ', '+') ?? '';
        try {
          received.kept.body = JSON.parse(Buffer.from(data, 'base64').toString());
        } catch {
          return fail('BadRequestError', 'The event can’t be read.');
        }
        return 1;
      },
      { host: 'both' },
    ),
  ],
};

function readEnd({ query }: OpenCall, end: 'start' | 'end'): Position {
  const [longitude, latitude] = [query.number(`${end}_lng`), query.number(`${end}_lat`)];
  return longitude === undefined || latitude === undefined
    ? fail('ValidationError', `The ${end} of the trip is missing.`)
    : [longitude, latitude];
}

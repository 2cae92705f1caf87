/*
 * Takes the review and the tip that follow a completed ride. Both hang on the ride's request: its
 * status decides whether either is accepted, and its id is the key under which a tip is kept. A
 * tip is held per world and can be read back once it has been paid.
 */
import { ReviewTag } from '@/domain/enumerations/ReviewTag';
import type { Tip } from '@/domain/records/Tip';
import { list, nullable, object, oneOf, text, whole } from '../frame/checks';
import { fail } from '../frame/Failure';
import { perWorld } from '../frame/perWorld';
import { route, type Family } from '../frame/route';
import { pay } from '../pay';
import { requests } from './requests';

/** By request id. */
const tips = perWorld(() => new Map<string, Tip>());

/** What riders say and give after a ride. */
export const reviewsFamily: Family = {
  routes: [
    route('POST reviews', (call) => {
      // The rating arrives as 0 or 1, the values of the table, not as the words bad or good.
      const { requestId } = call.body(
        object({
          requestId: text,
          comment: nullable(text),
          rating: oneOf({ bad: 0, good: 1 }),
          tags: list(oneOf(ReviewTag)),
        }),
      );
      if (call.record(requests, requestId).status !== 'completed') {
        fail('ConflictError', 'This ride isn’t over yet.');
      }
      call.records(requests).change(requestId, { shouldRiderReview: false });
    }),
    route('GET requests/{id}/tip', (call) => {
      const { id } = call.record(requests, call.params.id);
      return tips(call.world).get(id) ?? fail('NotFoundError', 'There is no tip yet.');
    }),
    route('POST requests/{id}/tip', (call) => {
      const tip = call.body(object({ amount: whole, currency: text }));
      const { id, status, paymentMethodId } = call.record(requests, call.params.id);
      if (status !== 'completed') fail('ConflictError', 'This ride isn’t over yet.');
      // Checked before pay, so that a second attempt is refused without a second charge.
      if (tips(call.world).has(id)) fail('ConflictError', 'You have given a tip already.');
      const owner = { organizationId: call.organizationId, riderId: call.riderId };
      // Paid first, kept after: if pay fails, no tip is stored and the rider can try again.
      pay(call.world, owner, { paymentMethodId }, { amount: tip.amount });
      tips(call.world).set(id, { amount: tip.amount, currency: tip.currency });
      return tips(call.world).get(id);
    }),
  ],
};

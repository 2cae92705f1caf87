import { openRoute, type Route } from './frame/route';

/** Calls that the platform has and the sandbox doesn't answer yet: 501, so a gap is seen, not guessed. */
export const missingRoutes: Route[] = (
  [
    'GET journeyOptions',
    'GET journeys/active',
    'GET journeys',
    'GET journeys/{id}',
    'POST journeys',
    'PATCH journeys/{id}',
    'GET ticketInstances',
    'GET ticketInstances/{id}',
    'POST ticketInstances',
    'POST ticketInstances/{id}/activate',
    'GET farePasses',
    'GET farePassAllocations',
    'POST farePassAllocations',
    'GET promoAllocations',
    'POST promoAllocations',
    'GET vantor/cases',
    'GET vantor/caseTypes',
    'GET vantor/caseStatuses',
  ] as const
).map((signature) => openRoute(signature, () => undefined, { host: 'both' }));

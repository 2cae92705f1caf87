import { announcementsFamily } from './families/announcements';
import { casesFamily } from './families/cases';
import { countriesFamily } from './families/countries';
import { devicesFamily } from './families/devices';
import { estimatesFamily } from './families/estimates';
import { farePassesFamily } from './families/farePasses';
import { favoritesFamily } from './families/favorites';
import { fleetsFamily } from './families/fleets';
import { formsFamily } from './families/forms';
import { groupsFamily } from './families/groups';
import { historyFamily } from './families/history';
import { journeysFamily } from './families/journeys';
import { mediaFamily } from './families/media';
import { organizationsFamily } from './families/organizations';
import { outsideFamily } from './families/outside';
import { partnersFamily } from './families/partners';
import { paymentsFamily } from './families/payments';
import { paymentTypesFamily } from './families/paymentTypes';
import { placesFamily } from './families/places';
import { promosFamily } from './families/promos';
import { requestsFamily } from './families/requests';
import { reviewsFamily } from './families/reviews';
import { ridersFamily } from './families/riders';
import { servicesFamily } from './families/services';
import { signInFamily } from './families/signIn';
import { singleSignOnFamily } from './families/singleSignOn';
import { ticketsFamily } from './families/tickets';
import { tipsFamily } from './families/tips';
import { uploadsFamily } from './families/uploads';
import { vehiclesFamily } from './families/vehicles';
import { walletFamily } from './families/wallet';
import type { Family } from './frame/route';

/** Seeded in this order, so a family may refer to records of those before it. */
export const families: Family[] = [
  organizationsFamily,
  ridersFamily,
  signInFamily,
  singleSignOnFamily,
  uploadsFamily,
  countriesFamily,
  mediaFamily,
  formsFamily,
  groupsFamily,
  fleetsFamily,
  tipsFamily,
  servicesFamily,
  devicesFamily,
  announcementsFamily,
  favoritesFamily,
  placesFamily,
  paymentTypesFamily,
  paymentsFamily,
  walletFamily,
  ticketsFamily,
  farePassesFamily,
  promosFamily,
  casesFamily,
  estimatesFamily,
  requestsFamily,
  journeysFamily,
  vehiclesFamily,
  reviewsFamily,
  historyFamily,
  outsideFamily,
  partnersFamily,
];

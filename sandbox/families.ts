import { countriesFamily } from './families/countries';
import { mediaFamily } from './families/media';
import { organizationsFamily } from './families/organizations';
import { ridersFamily } from './families/riders';
import { signInFamily } from './families/signIn';
import { uploadsFamily } from './families/uploads';
import type { Family } from './frame/route';

/** Seeded in this order, so a family may refer to records of those before it. */
export const families: Family[] = [
  organizationsFamily,
  ridersFamily,
  signInFamily,
  uploadsFamily,
  countriesFamily,
  mediaFamily,
];

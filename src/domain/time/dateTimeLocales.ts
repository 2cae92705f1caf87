import type { Language } from '@/domain/enumerations/Language';
import { DateTime } from './DateTime';

/** Where dates are written in a way of their own. */
type Region = 'en-au' | 'en-ca' | 'en-gb' | 'fr-ca' | 'pt-br';

/** Not by `import`: a start pays for its own language alone. English is there from the first. */
const loaders: Record<Exclude<Language, typeof Language.English> | Region, () => void> = {
  ca: () => require('moment/locale/ca'),
  de: () => require('moment/locale/de'),
  'en-au': () => require('moment/locale/en-au'),
  'en-ca': () => require('moment/locale/en-ca'),
  'en-gb': () => require('moment/locale/en-gb'),
  es: () => require('moment/locale/es'),
  fr: () => require('moment/locale/fr'),
  'fr-ca': () => require('moment/locale/fr-ca'),
  is: () => require('moment/locale/is'),
  ja: () => require('moment/locale/ja'),
  nb: () => require('moment/locale/nb'),
  nn: () => require('moment/locale/nn'),
  pt: () => require('moment/locale/pt'),
  'pt-br': () => require('moment/locale/pt-br'),
  sv: () => require('moment/locale/sv'),
};

export const dateTimeLocales = ['en', ...Object.keys(loaders)];

/** Call it before a date is told in this locale. "de-DE" has no way of its own, and follows "de". */
export function loadDateTimeLocale(tag: string): void {
  const current = DateTime.locale();
  // Programs in JavaScript may have no tag.
  const name = String(tag).toLowerCase().replace('_', '-');
  const known = [name, name.slice(0, 2)].find(isLoadable);
  if (known) loaders[known]();
  // A locale makes itself the global one when it loads.
  DateTime.locale(current);
}

const isLoadable = (name: string): name is keyof typeof loaders => Object.hasOwn(loaders, name);

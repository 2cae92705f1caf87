import { englishTexts } from '@/locales/englishTexts';
import { Translator } from './Translator';

const speak = (language: string) =>
  new Translator({
    source: englishTexts,
    tables: {
      nn: () => ({ common: { done: 'Ferdig' }, screens: { buyTickets: { title: 'Billettar' } } }),
    },
    language,
    onMissingKey: () => {},
  }).st;

const en = speak('en');

test.each([
  [
    'a value in both places',
    en.components.journey.journeyEstimate.pickupTime({ time: '9:05' }),
    /9:05/,
  ],
  [
    'one ticket',
    en.screens.buyTickets.buyTicketButtonWithDetailsLabel({ count: 1 }),
    /^Buy 1 Ticket$/,
  ],
  [
    'tickets',
    en.screens.buyTickets.buyTicketButtonWithDetailsLabel({ count: 3 }),
    /^Buy 3 Tickets$/,
  ],
  [
    'the sibling of a context',
    en.components.rideOptionsCardBody.leaveTime({ time: 'today', context: 'arrive' }),
    /^Arrive today at$/,
  ],
  [
    'signs with a meaning elsewhere',
    en.screens.group.leaveAlertText({ groupName: '$& <b>{{time}}' }),
    /\$& <b>\{\{time\}\}/,
  ],
])('%s', (_, text, expected) => expect(text).toMatch(expected));

test('a translated key speaks the language, a missing one English', () => {
  const nn = speak('nn');
  expect(nn.common.done()).toBe('Ferdig');
  expect(nn.common.apply()).toBe('Apply');
  expect(nn.screens.buyTickets.buyTicketButtonWithDetailsLabel({ count: 2 })).toBe('Buy 2 Tickets');
  expect(speak('constructor').common.done()).toBe('Done');
});

test('wrong keys and missing values do not compile', () => {
  // @ts-expect-error the key is misspelt
  expect(en.common.alertOkay).toBeUndefined();
  // @ts-expect-error the placeholder is missing
  en.common.fieldRequired();
  // @ts-expect-error the placeholder has another name
  en.common.fieldRequired({ name: 'Email' });
});

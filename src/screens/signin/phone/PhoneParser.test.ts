import { Country } from './Country';
import { PhoneParser } from './PhoneParser';

test.each([
  ['604 555 0143', Country.UnitedStates, '+16045550143'],
  ['+47 22 12 34 56', Country.UnitedStates, '+4722123456'],
  ['+1 604 555 0143', undefined, '+16045550143'],
  ['604 555 0143', undefined, undefined],
  ['555', Country.UnitedStates, undefined],
])('%s in %s is %s', (text, country, number) => {
  expect(PhoneParser.parsePhoneNumber(text, country)).toBe(number);
});

import * as locale from '@/device/locale';
import { LanguageHelper } from './LanguageHelper';

test.each([
  ['en-GB-u-mu-celsius', 'en-gb'],
  ['pt-BR', 'pt-br'],
  ['nb-NO', 'nb'],
  ['zh-Hans-CN', 'en'],
])('a phone in %s writes dates as in "%s"', (deviceLocale, expected) => {
  jest.spyOn(locale, 'getDeviceLocale').mockReturnValue(deviceLocale);
  expect(LanguageHelper.getDateTimeLocale()).toBe(expected);
});

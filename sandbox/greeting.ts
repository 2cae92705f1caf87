import { cities } from './cities';
import { groupCodes } from './families/groups';
import { promoCodes } from './families/promos';
import { seededPhoneNumber } from './families/riders';
import type { SandboxOptions } from './options';

/** What a person needs to walk in, for the terminal. */
export function greeting({ code, reviewer }: SandboxOptions): string[] {
  return [
    `Sign in with ${seededPhoneNumber} to ${cities.map((city) => city.name).join(', ')}.`,
    code
      ? `The code ${code} always passes.`
      : 'The code appears here as soon as the app asks for it.',
    `Groups to join: ${groupCodes.join(', ')}.`,
    `Promotion codes: ${Object.keys(promoCodes).join(', ')}.`,
    ...(reviewer ? [`Test login: ${reviewer.name}, password ${reviewer.password}.`] : []),
  ];
}

/*
 * Puts together the lines that tell a person how to sign in and which codes to try. It prints
 * nothing itself. Cities, groups and promotions are read from the seeded data, so the text follows
 * them; the line for the test login appears just when a reviewer is configured.
 */
import { cities } from './cities';
import { groupCodes } from './families/groups';
import { promoCodes } from './families/promos';
import { seededPhoneNumber } from './families/riders';
import type { SandboxOptions } from './options';

/** What a person needs to walk in, for the terminal. */
export function greeting({ code, reviewer }: SandboxOptions, isNumberAsked = true): string[] {
  const agencies = cities.map((city) => city.name).join(', ');
  return [
    isNumberAsked
      ? `Sign in with ${seededPhoneNumber} to ${agencies}.`
      : `Sign in to ${agencies} by saying who you are.`,
    code
      ? `The code ${code} always passes.`
      : 'A code appears here as soon as the app asks for one.',
    `Groups to join: ${groupCodes.join(', ')}.`,
    `Promotion codes: ${Object.keys(promoCodes).join(', ')}.`,
    ...(reviewer ? [`Test login: ${reviewer.name}, password ${reviewer.password}.`] : []),
  ];
}

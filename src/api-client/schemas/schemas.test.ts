/*
 * Runs sample records through the schemas, each row giving a name, a schema, a value and whether
 * it should pass. Failing samples are mostly valid ones with one part spoiled, so that the cause
 * of the refusal is plain.
 */
import { CaseResponseSchema, ICaseLetterResponseSchema } from '@/api-client/cases/caseSchemas';
import { IScannedResultSchema } from './fileSchemas';
import { IListModelQueryParamValuesSchema } from './recordSchemas';

/**
 * The least a stored record needs; `deletedAt` is optional and left out.
 */
const stored = { id: 'a', createdAt: 1, updatedAt: 2 };
/**
 * A valid case with null in its note and timer limit, which the schema has to accept.
 */
const openCase = {
  ...{ ...stored, userId: 'u', caseTypeId: 't', note: null, statusId: 's', isArchived: false },
  ...{ timerLimitTs: null, timerEvents: [{ type: 'start', eventTs: 1 }], timerDeadlineTs: 5 },
};
/**
 * An empty `address2` is deliberate: a complete address may have nothing on its second line.
 */
const address = { version: 1, address1: 'A', address2: '', city: 'C', zip: 'Z', country: 'CA' };
/**
 * A valid letter that hasn't been sent, hence the nulls; rows below swap out its address or its
 * file.
 */
const letter = {
  ...{ ...stored, caseId: 'c', letterId: 'l', creatorId: null, sentById: null, sentTs: null },
  ...{ file: { id: 'f', name: 'n', size: 1, format: 'pdf' }, mailingAddress: address },
  ...{ status: 'active', sentStatus: 'ready' },
};
/**
 * Wraps one value as a whole scan result, so each row varies just the value.
 */
const scanned = (value: unknown) => [{ key: 'k', value, confidence: 0.5 }];

test.each([
  ['a list query', IListModelQueryParamValuesSchema, { ids: ['a'], orderDirection: 'ASC' }, true],
  ['an unknown order', IListModelQueryParamValuesSchema, { orderDirection: 'asc' }, false],
  ['a case', CaseResponseSchema, openCase, true],
  ['an unknown timer event', CaseResponseSchema, { ...openCase, timerEvents: [{}] }, false],
  ['a letter', ICaseLetterResponseSchema, letter, true],
  ['a letter not addressed', ICaseLetterResponseSchema, { ...letter, mailingAddress: null }, true],
  ['a letter without a file', ICaseLetterResponseSchema, { ...letter, file: undefined }, false],
  ['a scanned text', IScannedResultSchema, scanned('A'), true],
  ['scanned texts', IScannedResultSchema, scanned(['A', 'B']), true],
  ['nothing found', IScannedResultSchema, scanned(null), true],
  ['a scanned half address', IScannedResultSchema, scanned({ city: 'C' }), false],
])('%s', (_, schema, value, isValid) => {
  // `isValidSync` returns a boolean where `validateSync` would throw, so passing and failing rows
  // share one check.
  expect(schema.isValidSync(value)).toBe(isValid);
});

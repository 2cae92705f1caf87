/*
 * Describes stored files and scan results as yup schemas for checking at run time. A scan result
 * is a list of keyed values with a confidence, and `isScannedValue` decides which kinds of value
 * pass. The schemas are strict, so yup checks values as they stand and converts nothing.
 */
import { array, mixed, number, object, string } from 'yup';

/** A stored file. */
export const IFileResponseSchema = object({
  id: string().required(),
  name: string().required(),
  size: number().required(),
  format: string().required(),
}).strict();

/**
 * The field must be there but may be null: `{ city: 'C' }` alone fails as an address, because the
 * other fields are missing.
 */
const scannedText = () => string().nullable().defined();

/** An address as a scan reads it from a document. */
export const IScannedAddressSchema = object({
  country: scannedText(),
  firstName: scannedText(),
  lastName: scannedText(),
  address1: scannedText(),
  address2: scannedText(),
  city: scannedText(),
  province: scannedText(),
  zip: scannedText(),
}).strict();

/**
 * Arrays pass only if all entries are texts, so `['A', 'B']` passes, as does an empty array. Any
 * other object has to be a complete scanned address.
 */
const isScannedValue = (value: unknown): boolean =>
  value === null ||
  ['string', 'number', 'boolean'].includes(typeof value) ||
  (Array.isArray(value)
    ? value.every((entry) => typeof entry === 'string')
    : IScannedAddressSchema.isValidSync(value));

/** What a scan has read from a document. */
export const IScannedResultSchema = array(
  object({
    key: string().required(),
    value: mixed().nullable().defined().test({
      name: 'scannedValue',
      message: '${path} must be a text, texts, a number, a boolean or an address',
      test: isScannedValue,
    }),
    confidence: number().required(),
  }),
).strict();

import { GeometryType } from '@/domain/enumerations/GeometryType';
import type { StoredField } from './PersistedStore';

/** Whether the app can go on with a part of a stored document, or of an answer. */
export type Check = (part: unknown) => boolean;

/** A value that is taken whole or not at all. */
export const valueOf =
  (isUsable: Check): StoredField =>
  (stored) =>
    isUsable(stored) ? stored : undefined;

export const listOf =
  (isUsable: Check): StoredField =>
  (stored) =>
    Array.isArray(stored) ? stored.filter(isUsable) : undefined;

/** Stored as an object with one member for each entry. */
export const mapOf =
  (isUsable: Check): StoredField =>
  (stored) =>
    isRecord(stored)
      ? new Map(Object.entries(stored).filter(([, entry]) => isUsable(entry)))
      : undefined;

export const isFlag: Check = (part) => typeof part === 'boolean';
export const isText: Check = (part) => typeof part === 'string';
export const isId: Check = (part) => isText(part) && part !== '';
export const isNumber: Check = (part) => Number.isFinite(part);
export const isList: Check = (part) => Array.isArray(part);

/** For a member that may be missing or null. */
export const optional =
  (check: Check): Check =>
  (part) =>
    part === undefined || part === null || check(part);

/** A record whose named members pass; the others are nobody's concern. */
export const recordWith =
  (members: Record<string, Check>): Check =>
  (part) =>
    isRecord(part) && Object.entries(members).every(([key, check]) => check(part[key]));

/** Scheme and authority, to which the path of a call is added. */
export const isOrigin: Check = (part) =>
  isText(part) && /^https?:\/\/[^\s/?#]+$/.test(String(part));

const isPosition: Check = (part) => Array.isArray(part) && isNumber(part[0]) && isNumber(part[1]);
const someOf =
  (check: Check): Check =>
  (part) =>
    Array.isArray(part) && part.length > 0 && part.every(check);
const isPolygon = someOf(someOf(isPosition));

export const isPoint = recordWith({ coordinates: isPosition });
const isAreaOf: Readonly<Record<string, Check>> = {
  [GeometryType.Polygon]: isPolygon,
  [GeometryType.MultiPolygon]: someOf(isPolygon),
};
export const isArea: Check = (part) =>
  isRecord(part) && !!isAreaOf[String(part.type)]?.(part.coordinates);

const isRecord = (part: unknown): part is Record<string, unknown> =>
  typeof part === 'object' && part !== null && !Array.isArray(part);

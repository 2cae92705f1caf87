/*
 * Turns values of unknown shape into typed ones, or throws a ValidationError that names the value
 * at fault. A check is a plain function of a value and its name, so `list`, `optional`, `either`
 * and `object` can take checks and give back new ones. A refusal is thrown from `refuse` and ends
 * all the nested checks at once, unless an `either` around them catches it.
 */
import type { Point } from '@/domain/records/Geometry';
import { Failure } from './Failure';

/** Reads a value that came from outside as the type it must have, or refuses it by its name. */
export type Check<T> = (value: unknown, name: string) => T;
type Shape = Record<string, Check<unknown>>;
export type Checked<S extends Shape> = { [K in keyof S]: ReturnType<S[K]> };

/**
 * Typed `never`, so that it can stand as the other branch of an expression without widening the
 * check's result.
 */
const refuse = (name: string, wanted: string): never => {
  throw new Failure('ValidationError', `${name} must be ${wanted}.`);
};

export const text: Check<string> = (value, name) =>
  typeof value === 'string' ? value : refuse(name, 'a text');

/**
 * Trimming is just for the test: ' a ' passes and keeps its spaces, while '  ' is refused.
 */
export const filledText: Check<string> = (value, name) =>
  typeof value === 'string' && value.trim() ? value : refuse(name, 'a text that is not empty');

export const number: Check<number> = (value, name) =>
  typeof value === 'number' && Number.isFinite(value) ? value : refuse(name, 'a number');

export const whole: Check<number> = (value, name) =>
  typeof value === 'number' && Number.isInteger(value) ? value : refuse(name, 'a whole number');

export const flag: Check<boolean> = (value, name) =>
  typeof value === 'boolean' ? value : refuse(name, 'true or false');

/** Any JSON object, its members unread. */
export const mapping: Check<Record<string, unknown>> = (value, name) =>
  isMapping(value) ? value : refuse(name, 'an object');

export const oneOf =
  <const T extends string | number>(table: Record<string, T>): Check<T> =>
  (value, name) =>
    Object.values(table).find((known) => known === value) ??
    refuse(name, `one of ${Object.values(table).join(', ')}`);

export const list =
  <T>(check: Check<T>): Check<T[]> =>
  (value, name) =>
    Array.isArray(value)
      ? value.map((each: unknown, at) => check(each, `${name}[${at}]`))
      : refuse(name, 'a list');

/**
 * Lets through undefined alone; null still goes to the inner check, so a member that may be both
 * needs `nullable` as well.
 */
export const optional =
  <T>(check: Check<T>): Check<T | undefined> =>
  (value, name) =>
    value === undefined ? undefined : check(value, name);

export const nullable =
  <T>(check: Check<T>): Check<T | null> =>
  (value, name) =>
    value === null ? null : check(value, name);

export const either =
  <A, B>(first: Check<A>, second: Check<B>): Check<A | B> =>
  (value, name) => {
    try {
      return first(value, name);
    } catch {
      // The first refusal is lost, so the message a caller sees speaks of the second check.
      return second(value, name);
    }
  };

export const withDefault =
  <T>(check: Check<T>, fallback: T): Check<T> =>
  (value, name) =>
    value === undefined ? fallback : check(value, name);

/** Members that the shape doesn't name are kept: the app sends whole records back. */
export const object =
  <S extends Shape>(shape: S): Check<Checked<S>> =>
  (value, name) => {
    const members = { ...mapping(value, name) };
    for (const [key, check] of Object.entries(shape)) {
      // The member's own key becomes the name, not a path: a bad second coordinate is reported as
      // `coordinates[1]`, whatever the object around it is called.
      const checked = check(members[key], key);
      // A missing optional member must not appear as a key with undefined: `Records.change`
      // spreads such members over the record and would wipe the stored value.
      if (checked !== undefined) members[key] = checked;
    }
    return members as Checked<S>;
  };

export const point: Check<Point> = (value, name) => {
  const { type, coordinates } = object({ type: text, coordinates: list(number) })(value, name);
  // NaN fails both comparisons below, so a list with fewer than two numbers is refused like one
  // out of range. Numbers after the second are dropped.
  const [longitude = NaN, latitude = NaN] = coordinates;
  const isPlace = Math.abs(longitude) <= 180 && Math.abs(latitude) <= 90;
  if (type !== 'Point' || !isPlace) return refuse(name, 'a point, longitude first');
  return { type, coordinates: [longitude, latitude] };
};

const isMapping = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

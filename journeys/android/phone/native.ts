import type { Engine } from './Engine';

/**
 * How native code takes one argument: what it can't convert, it refuses. Write those of a function as its
 * Kotlin has them, not as its types say.
 */
export interface Take<T> {
  (value: unknown, engine: Engine): T;
  /** Expo's functions may be called without it. */
  isOptional?: boolean;
}

type Takes = readonly Take<any>[];
type Taken<T extends Takes> = { [At in keyof T]: ReturnType<T[At]> };

export interface NativeFunction {
  takes: Takes;
  answer: (...taken: any[]) => unknown;
  /** Each argument must be there, and nothing more. React Native's own modules want it so. */
  isExact: boolean;
  /** The answer is a promise, also where nothing has to be waited for. */
  isAsync: boolean;
}

const nativeFunction =
  (isExact: boolean, isAsync: boolean) =>
  <const T extends Takes, Answer extends (...taken: Taken<T>) => unknown>(
    takes: T,
    answer: Answer,
  ): NativeFunction => ({ takes, answer, isExact, isAsync });

/** A method of React Native's own kind of modules. */
export const method = nativeFunction(true, false);
/** The same, with a `Promise` as the last parameter in Kotlin. */
export const promise = nativeFunction(true, true);
/** `Function` in the definition of an Expo module. */
export const syncFunction = nativeFunction(false, false);
/** `AsyncFunction` in the definition of an Expo module. */
export const asyncFunction = nativeFunction(false, true);

export const isNativeFunction = (value: unknown): value is NativeFunction =>
  isObject(value) && 'takes' in value && 'answer' in value;

/** What the app gives goes over the border, and the answer comes back. */
export function callNative(
  { takes, answer, isExact, isAsync }: NativeFunction,
  {
    name,
    owner,
    given,
    engine,
  }: { name: string; owner: unknown; given: unknown[]; engine: Engine },
): unknown {
  let taken: unknown[];
  try {
    const missing = takes.slice(given.length);
    if (given.length > takes.length || missing.some(({ isOptional }) => isExact || !isOptional)) {
      throw new NativeError('ERR_INVALID_ARGS_NUMBER', `${given.length} arguments`);
    }
    taken = takes.map((take, at) => take(given[at], engine));
  } catch (error) {
    const { code, message } = error as NativeError;
    const refusal = new NativeError(code, `${name} refuses ${message}.`);
    // Libraries and the app may be silent about it: what they wanted doesn't happen all the same.
    engine.failures.push(refusal);
    throw engine.bringIn(refusal);
  }
  if (isAsync) return engine.bringInLater(Promise.resolve().then(() => answer.apply(owner, taken)));
  return engine.bringIn(answer.apply(owner, taken));
}

/** A failure as native code reports it. */
export class NativeError extends Error {
  constructor(
    readonly code: string,
    message: string,
  ) {
    super(message);
  }
}

const takeIf =
  <T>(wanted: string, isFine: (value: unknown) => value is T): Take<T> =>
  (value) => {
    if (isFine(value)) return value;
    throw new NativeError('ERR_ARGUMENT_CAST', `${tell(value)} in place of ${wanted}`);
  };

export const text = takeIf('a text', (value) => typeof value === 'string');
export const number = takeIf('a number', (value) => typeof value === 'number');
export const flag = takeIf('true or false', (value) => typeof value === 'boolean');
export const object = takeIf('an object', isObject);
/** `ByteArray`. An `ArrayBuffer` or another typed array won't do. */
export const bytes = takeIf(
  'a Uint8Array',
  (value): value is Uint8Array => Object.prototype.toString.call(value) === '[object Uint8Array]',
);

/** A type with a question mark in Kotlin. */
export const maybe = <T>(take: Take<T>): Take<T | null> =>
  Object.assign((value: unknown, engine: Engine) => (value == null ? null : take(value, engine)), {
    isOptional: true,
  });

export const oneOf = <const T extends string | number>(...values: T[]): Take<T> =>
  takeIf(values.join(' or '), (value): value is T => values.includes(value as T));

export const either =
  <A, B>(first: Take<A>, second: Take<B>): Take<A | B> =>
  (value, engine) => {
    try {
      return first(value, engine);
    } catch {
      return second(value, engine);
    }
  };

export const list =
  <T>(take: Take<T>): Take<T[]> =>
  (value, engine) =>
    takeIf('a list', Array.isArray)(value, engine).map((entry: unknown) => take(entry, engine));

/** A `Record`: fields that it doesn't have are passed over, absent ones keep what Kotlin sets. */
export const record =
  <T extends object>(
    fields: { [Name in keyof T]: Take<T[Name]> },
    usual: Partial<T> = {},
  ): Take<T> =>
  (value, engine) => {
    const given = object(value, engine);
    const taken = { ...usual } as Record<string, unknown>;
    for (const [name, take] of Object.entries<Take<unknown>>(fields)) {
      if (given[name] !== undefined) taken[name] = take(given[name], engine);
    }
    return taken as T;
  };

/** A callback. It runs later, as it comes from another thread. */
export const callback: Take<(...values: unknown[]) => void> = (value, engine) => {
  const call = takeIf('a function', (given) => typeof given === 'function')(value, engine);
  return (...values) =>
    void engine.later(() => call(...values.map((each) => engine.bringIn(each))));
};

function isObject(value: unknown): value is Record<string, unknown> {
  return typeof value === 'object' && value !== null;
}

const tell = (value: unknown) =>
  isObject(value) ? Object.prototype.toString.call(value) : JSON.stringify(value);

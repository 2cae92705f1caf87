import { LocalizableError } from './LocalizableError';
import {
  ForbiddenError,
  InternalServerError,
  NoResponseError,
  NotFoundError,
  NotImplementedError,
  OpenFleetProviderError,
  RateLimitError,
  ServerTimeoutError,
  TimeRuleConstraintError,
  UnexpectedError,
  ValidationError,
} from './otherErrors';
import * as ErrorTypesIndex from './ErrorTypesIndex';

test.each([
  [new NotFoundError('paymentMethod'), 404, 'PaymentMethod was not found'],
  [new NotFoundError('charge', {}, 'No such charge'), 404, 'No such charge'],
  [new ForbiddenError(), 403, 'Forbidden'],
  [new RateLimitError(null), 429, 'Too many requests'],
  [new NotImplementedError('tips'), 501, 'Not Implemented Error: tips'],
  [new NotImplementedError(''), 501, 'Not Implemented Error'],
  [new InternalServerError(''), 500, 'Internal Server Error: '],
  [new InternalServerError((_, locale) => locale), 500, 'en'],
  [new UnexpectedError('D'), 500, 'Internal Server Error: D'],
  [
    new ServerTimeoutError(),
    500,
    'Internal Server Error: Sorry, our server seems busy right now! Please try again in a moment.',
  ],
  [new OpenFleetProviderError('No cab'), 424, 'No cab'],
])('%s has status %d', (error, status, message) => {
  expect(error).toMatchObject({ status, message, metadata: {} });
});

test('every class bears its own name, which a minified build keeps', () => {
  const classes = Object.entries(ErrorTypesIndex).filter(([name]) => /^[A-Z]\w+Error$/.test(name));
  expect(classes.length).toBeGreaterThan(40);

  for (const [name, errorClass] of classes) {
    const made = Reflect.construct(errorClass as new () => Error, argumentsFor(name));
    expect(Object.getOwnPropertyDescriptor(made, 'name')?.value).toBe(name);
  }
});

test('what the caller gives stays on the error through all base classes', () => {
  const error = new ValidationError('Wrong', { field: 'email' }, { a: 1 }, ['field']);
  expect(error).toMatchObject({
    messageInput: 'Wrong',
    metadata: { field: 'email' },
    localizeOptions: { a: 1 },
    serializeMetadata: ['field'],
  });
  expect(new NotFoundError('rider').resource).toBe('rider');
  expect(new TimeRuleConstraintError('Closed').metadata).toBeUndefined();
  expect(new NoResponseError(new TypeError('Lost'))).toMatchObject({
    message: 'Lost',
    metadata: { cause: 'TypeError: Lost' },
  });
});

test('a localiser follows the locale, a text stays, a missing message fails the construction', () => {
  const localised = new LocalizableError((options, locale) => `${options}-${locale}`, {}, 'x');
  expect(localised.message).toBe('x-en');
  localised.localize('fr');
  expect(localised.message).toBe('x-fr');

  const fixed = new LocalizableError('Text');
  fixed.localize('fr');
  expect(fixed.message).toBe('Text');

  expect(() => Reflect.construct(ValidationError, [])).toThrow('Localization string missing');
});

const argumentsFor = (name: string): unknown[] => {
  if (name === 'NoResponseError') return [new Error('cause')];
  if (/^(Api|UnmappedApi|OpenFleet)Error$/.test(name)) return [400, 'message'];
  return ['message'];
};

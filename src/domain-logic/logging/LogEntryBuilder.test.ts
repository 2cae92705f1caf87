import { AxiosError } from 'axios';
import { ApiError } from '@/domain/errors/ApiError';
import { MetadataError } from '@/domain/errors/MetadataError';
import { AuthContextPropagator, CrossServiceContextPropagator } from './ContextPropagator';
import { LogEntryBuilder } from './LogEntryBuilder';

const serviceContext = { service: 'rider', version: expect.stringMatching(/^\d/) };

test.each([
  [{}, {}],
  [{ a: 1, error: null }, { data: { a: 1 } }],
  [{ httpRequest: {} }, {}],
  [{ httpRequest: { status: 200 } }, { httpRequest: { status: 200 } }],
  [{ error: 'lost' }, { serviceContext, exception: 'lost' }],
])('%j becomes %j', (fields, laidOut) => {
  expect(LogEntryBuilder.build('started', fields, true)).toStrictEqual({
    message: 'started',
    ...laidOut,
  });
});

test('an error is laid out for each reader', () => {
  const error = Object.assign(new MetadataError('Lost', { id: 1 }), { _stack: 's', _error: 'e' });
  const told = { name: 'MetadataError', message: 'Lost', metadata: { id: 1 } };
  expect(LogEntryBuilder.formatError(error, true)).toStrictEqual({
    serviceContext,
    stack_trace: error.stack,
    error: told,
  });
  expect(LogEntryBuilder.formatError(error, false)).toStrictEqual({
    error: { ...told, stack: error.stack },
  });

  const other = Object.assign(new Error('Lost'), { name: undefined, status: 500 });
  expect(LogEntryBuilder.formatError(other, false).error).toBe(other);
  expect(LogEntryBuilder.formatError(other, true).error).toStrictEqual({
    name: '',
    message: 'Lost',
    status: 500,
  });
  expect(LogEntryBuilder.formatError(new ApiError(404, 'Gone'), true).error).toMatchObject({
    status: 404,
  });
});

test("a failed call is told without the caller's token", () => {
  const config = { headers: { Authorization: 'Bearer secret' } } as never;
  const response = { status: 403, data: {}, config } as never;
  const error = Object.assign(new AxiosError('Refused', 'ERR', config, {}, response), {
    metadata: { id: 1 },
  });
  const told = { name: 'AxiosError', message: 'Refused', metadata: { id: 1 }, status: 403 };
  expect(LogEntryBuilder.formatError(error, false)).toStrictEqual({ error: told });
  expect(LogEntryBuilder.formatError(error, true)).toStrictEqual({
    serviceContext,
    stack_trace: error.stack,
    error: told,
  });
});

test('each piece of work sees its own contexts, and so do its entries', async () => {
  const work = async () => {
    await new Promise((resolve) => setTimeout(resolve, 5));
    return LogEntryBuilder.build('done', {}, false).authContext;
  };
  const [one, other] = ['u1', 'u2'].map((userId) => ({ userType: 'rider' as const, userId }));
  const seen = await Promise.all([
    AuthContextPropagator.runWithContext(one!, work),
    AuthContextPropagator.runWithContext(other!, work),
  ]);
  expect(seen).toEqual([one, other]);
  expect(AuthContextPropagator.getContext()).toBeNull();

  CrossServiceContextPropagator.runWithContext({ message: 'theirs', traceId: 't' }, () =>
    expect(LogEntryBuilder.build('ours', {}, false)).toEqual({ message: 'theirs', traceId: 't' }),
  );
});

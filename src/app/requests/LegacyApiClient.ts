import type { AxiosInstance, AxiosRequestConfig } from 'axios';
import { formWithFile } from '@/api-client/agent/formWithFile';
import type { TextAnswer } from '@/api-client/agent/textClient';
import { readFailure } from '@/app/errors/readFailure';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { markFailure } from '@/app/signin/SessionMark';
import { toMilliseconds } from '@/domain/time/units';
import { AnswerCache } from './AnswerCache';
import { ApiStore } from './ApiStore';
import { getApiBasePath } from './getApiBasePath';
import { request } from './request';
import { READ_TIMEOUT, WRITE_TIMEOUT } from './timeouts';

type Token = string | null | undefined;
/** No result: the platform can't be reached now, and the app shows itself offline. */
type Result<T> = Promise<TextAnswer<T> | undefined>;

/**
 * The older way to the organisation's host. A refusal (4xx) fails the call. A server in trouble or a
 * lost connection gives no result, or fails as well for those who set `shouldThrow`.
 * Ids and typed texts enter a path through `pathSegment`.
 */
export class LegacyApiClient {
  static async get<T = unknown>(
    token: Token,
    path: string,
    query: object = {},
    shouldThrow = false,
    shouldRefresh = true,
  ): Result<T> {
    const key = keyOf(token, path, query);
    const known = shouldRefresh ? undefined : AnswerCache.find(key);
    if (known) return known as TextAnswer<T>;

    const call = { method: 'GET', params: query, timeout: toMilliseconds(READ_TIMEOUT) };
    const isCurrent = AuthenticatorHelper.beginSession();
    const answer = await send<T>(token, path, call, shouldThrow);
    if (answer && isCurrent()) AnswerCache.keep(key, answer);
    return answer;
  }

  static post<T = unknown>(
    token: Token,
    path: string,
    body: object,
    shouldThrow = false,
  ): Result<T> {
    return write(token, path, { method: 'POST', data: body }, shouldThrow);
  }

  static patch<T = unknown>(
    token: Token,
    path: string,
    body: object,
    shouldThrow = false,
  ): Result<T> {
    return write(token, path, { method: 'PATCH', data: body }, shouldThrow);
  }

  static delete<T = unknown>(
    token: Token,
    path: string,
    query: object = {},
    shouldThrow = false,
  ): Result<T> {
    return write(token, path, { method: 'DELETE', params: query }, shouldThrow);
  }

  /** Sends a photo that lies on the device. */
  static postImage<T = unknown>(
    token: Token,
    path: string,
    uri: string,
    shouldThrow = false,
  ): Result<T> {
    const photo = { uri, name: 'photo.jpg', type: 'multipart/form-data' };
    return write(token, path, { method: 'POST', data: formWithFile('upload', photo) }, shouldThrow);
  }

  static request(token?: Token): AxiosInstance {
    return request(token);
  }

  static handleError(error: unknown, shouldThrow = false): undefined {
    const { status } = readFailure(error);
    if (status !== undefined && status < 500) throw error;
    return LegacyApiClient.throwNetworkError(error, shouldThrow);
  }

  static throwNetworkError(error: unknown, shouldThrow = false): undefined {
    if (shouldThrow) throw error;
    ApiStore.handleNetworkError(error);
    return undefined;
  }
}

async function send<T>(
  token: Token,
  path: string,
  call: AxiosRequestConfig,
  shouldThrow: boolean,
): Result<T> {
  try {
    const url = `${getApiBasePath()}/${path}`;
    const { status, data } = await request(token).request<Omit<TextAnswer<T>, 'status'>>({
      ...call,
      url,
    });
    ApiStore.handleNetworkSuccess();
    return { status, ...data };
  } catch (error) {
    // A call without a token has nobody to sign out.
    markFailure(error, () => !!token && AuthenticatorHelper.userOrgToken === token);
    return LegacyApiClient.handleError(error, shouldThrow);
  }
}

async function write<T>(
  token: Token,
  path: string,
  call: AxiosRequestConfig,
  shouldThrow: boolean,
): Result<T> {
  const timeout = toMilliseconds(WRITE_TIMEOUT);
  const answer = await send<T>(token, path, { ...call, timeout }, shouldThrow);
  if (answer) AnswerCache.forget(keyOf(token, path, call.params));
  return answer;
}

const keyOf = (token: Token, path: string, query: object = {}): string =>
  JSON.stringify([AuthenticatorHelper.regionalHost, token, path, query]);

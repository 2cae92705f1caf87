/*
 * Joins a resource name and an id into a path and leaves the sending to `LegacyApiClient`.
 */
import { pathSegment } from '@/api-client/agent/pathSegment';
import { LegacyApiClient } from './LegacyApiClient';

interface Wish {
  token: string | null | undefined;
  resource: string;
}

/** One record of a resource, or its list without an `id`. */
export const get = <T = unknown>({
  token,
  resource,
  id,
  query,
}: Wish & { id?: string; query?: object }) =>
  LegacyApiClient.get<T>(token, id ? `${resource}/${pathSegment(id)}` : resource, query);

/**
 * The path ends in a slash here and in `del`, but not in `get`: 'stops' is posted to 'stops/'.
 */
export const post = <T = unknown>({ token, resource, data }: Wish & { data: object }) =>
  LegacyApiClient.post<T>(token, `${resource}/`, data);

export const del = <T = unknown>({ token, resource, id }: Wish & { id: string }) =>
  LegacyApiClient.delete<T>(token, `${resource}/${pathSegment(id)}/`);

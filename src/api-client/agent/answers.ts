import type { AxiosResponse } from 'axios';

/** Completes a call with the body of its answer. */
export const bodyOf = async <T>(call: Promise<AxiosResponse<T>>): Promise<T> => (await call).data;

/** Completes a call without a value, whatever its answer holds. */
export const nothingOf = async (call: Promise<AxiosResponse>): Promise<void> => {
  await call;
};

import axios from 'axios';

/** Steers a stand-in of the platform: `steer(sandbox.regional, 'PUT', 'scenarios/offline')`. */
export async function steer<T = unknown>(
  host: string,
  method: string,
  call: string,
  body: object = {},
): Promise<T> {
  const { data } = await axios.request<T>({
    method,
    url: `${host}/control/${call}`,
    data: method === 'GET' ? undefined : body,
  });
  return data;
}

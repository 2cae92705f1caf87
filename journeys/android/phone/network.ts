import type { Facility } from './Engine';
import { flag, list, method, number, object, text } from './native';

/** None: the phone knows that it has no network, and calls fail at once. Silent: they use up their time. */
export type Signal = 'good' | 'silent' | 'none';

export const network: Facility = (phone, engine) => {
  const calls = new Map<number, AbortController>();
  return {
    BlobModule: {
      getConstants: () => ({ BLOB_URI_SCHEME: 'content', BLOB_URI_HOST: 'blob' }),
      addNetworkingHandler: method([], () => {}),
      createFromParts: method([list(object), text], () => {}),
      release: method([text], () => {}),
    },
    Networking: {
      addListener: method([text], () => {}),
      removeListeners: method([number], () => {}),
      abortRequest: method([number], (id) => calls.get(id)?.abort()),
      sendRequest: method(
        [text, text, number, list(list(text)), object, text, flag, number, flag],
        async (verb, url, id, headers, data, responseType, _, timeoutMs) => {
          const end = new AbortController();
          calls.set(id, end);
          try {
            if (phone.signal !== 'good') throw new TypeError('Unable to resolve host');
            const limit = timeoutMs > 0 ? [AbortSignal.timeout(timeoutMs)] : [];
            const response = await fetch(url, {
              method: verb,
              headers: headers as [string, string][],
              body: ['GET', 'HEAD'].includes(verb) ? undefined : readBody(data),
              signal: AbortSignal.any([end.signal, ...limit]),
            });
            const content = Buffer.from(await response.arrayBuffer());
            engine.emit('didReceiveNetworkResponse', [
              id,
              response.status,
              Object.fromEntries(response.headers),
              response.url,
            ]);
            const answer = content.toString(responseType === 'base64' ? 'base64' : 'utf8');
            engine.emit('didReceiveNetworkData', [id, answer]);
            engine.emit('didCompleteNetworkResponse', [id, null]);
          } catch (error) {
            engine.emit('didCompleteNetworkResponse', [id, String(error)]);
          }
        },
      ),
    },
  };
};

function readBody(data: Record<string, unknown>): string | FormData | undefined {
  if (!Array.isArray(data.formData)) return data.string as string | undefined;
  const body = new FormData();
  for (const part of data.formData) body.append(part.fieldName, part.string ?? new Blob(['x']));
  return body;
}

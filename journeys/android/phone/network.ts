import { randomUUID } from 'node:crypto';
import { once } from 'node:events';
import type { Facility } from './Engine';
import { flag, list, method, number, object, oneOf, promise, record, text } from './native';
import { askPushService, PUSH_SERVICE } from './notifications';

/** None: the phone knows that it has no network, and calls fail at once. Silent: they use up their time. */
export type Signal = 'good' | 'silent' | 'none';

/** That time passes so much faster here than on a phone. */
const HASTE = 100;

const headers = list(list(text));
const part = record({ headers, string: text, uri: text });
const payload = record({ string: text, formData: list(part) });

/** What React Native doesn't send. To the app it looks like a lost connection. */
class Refusal extends Error {}

/** React Native's `NetworkingModule`, with OkHttp underneath. */
export const network: Facility = (phone, engine) => ({
  BlobModule: {
    getConstants: method([], () => ({ BLOB_URI_SCHEME: 'content', BLOB_URI_HOST: 'blob' })),
    addNetworkingHandler: method([], () => {}),
    // The app only tries whether it could, with nothing in it.
    createFromParts: method([list(object), text], () => {}),
  },
  // Here a blob's id is its text.
  FileReaderModule: { readAsText: promise([object, text], ({ blobId }) => blobId) },
  Networking: {
    sendRequest: method(
      [text, text, number, headers, payload, oneOf('text', 'blob'), flag, number, flag],
      async (verb, url, id, given, { string, formData }, responseType, _, timeoutMs) => {
        const tell = (event: string, ...values: unknown[]) => engine.emit(event, [id, ...values]);
        try {
          const sent = new Headers(given as [string, string][]);
          const body = formData ? writeForm(formData, sent, phone.files) : string;
          if (body !== undefined && !sent.has('content-type')) {
            throw new Refusal('Payload is set but no content-type header specified');
          }
          const signal = AbortSignal.timeout(timeoutMs / (phone.signal === 'silent' ? HASTE : 1));
          if (phone.signal === 'silent') await once(signal, 'abort');
          if (phone.signal === 'none') throw new Error('Unable to resolve host');
          const ask = url.startsWith(PUSH_SERVICE) ? askPushService : fetch;
          const answer = await ask(url, { method: verb, headers: sent, body, signal });
          const told = Object.fromEntries(answer.headers);
          tell('didReceiveNetworkResponse', answer.status, told, answer.url);
          const content = await answer.text();
          const blob = { blobId: content, offset: 0, size: Buffer.byteLength(content) };
          tell('didReceiveNetworkData', responseType === 'blob' ? blob : content);
          tell('didCompleteNetworkResponse', null);
        } catch (error) {
          if (error instanceof Refusal) engine.failures.push(error);
          // Reading gives up a second before the call would: scripts/androidHttpClient.cjs. That counts as a time-out.
          const isLate = error instanceof DOMException && error.name === 'TimeoutError';
          tell('didCompleteNetworkResponse', String(error), ...(isLate ? [true] : []));
        }
      },
    ),
  },
});

/** As OkHttp writes it. The headers that are sent tell how to read it. */
function writeForm(
  parts: ReturnType<typeof part>[],
  sent: Headers,
  files: Map<string, Buffer>,
): Buffer<ArrayBuffer> {
  const type = sent.get('content-type') ?? 'multipart/form-data';
  if (!type.startsWith('multipart/')) throw new Refusal(`multipart != ${type}`);
  const boundary = randomUUID();
  sent.set('content-type', `${type}; boundary=${boundary}`);

  const written = parts.flatMap(({ headers: lines, string, uri }) => {
    if (uri && !lines.some(([name, value]) => name === 'content-type' && value!.includes('/'))) {
      throw new Refusal('Binary FormData part needs a content-type header.');
    }
    const content = uri ? files.get(uri) : Buffer.from(string);
    if (!content) throw new Refusal(`Could not retrieve file for uri ${uri}`);
    const head = [`--${boundary}`, ...lines.map((line) => line.join(': ')), '', ''];
    return [Buffer.from(head.join('\r\n')), content, Buffer.from('\r\n')];
  });
  return Buffer.concat([...written, Buffer.from(`--${boundary}--\r\n`)]);
}

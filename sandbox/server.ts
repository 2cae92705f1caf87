import type { IncomingMessage, ServerResponse } from 'node:http';
import { setTimeout as wait } from 'node:timers/promises';
import { Resources } from '@/domain/enumerations/Resources';
import { controlRoutes } from './control';
import { createWorld } from './createWorld';
import { families } from './families';
import { authenticate } from './families/signIn';
import { OpenCall, readJson, RiderCall, type Received } from './frame/Call';
import { Failure } from './frame/Failure';
import type { Disturbance } from './frame/Faults';
import { listen } from './frame/listen';
import { disturb } from './frame/network';
import { Query } from './frame/Query';
import { Reply } from './frame/Reply';
import { findRoute, type Size } from './frame/route';
import type { Host, Origins, ReceivedCall, World } from './frame/World';
import type { SandboxOptions } from './options';

export type Sandbox = Origins & { close(): Promise<void> };

const routes = [...families.flatMap((family) => family.routes), ...controlRoutes];
const largestBody = 11_000_000;
const keptCalls = 10_000;

/** Starts the stand-in of the platform: its global and its regional host, on loopback addresses only. */
export async function startSandbox(options: SandboxOptions = {}): Promise<Sandbox> {
  let world: World | undefined;
  const listener = (host: Host) => (request: IncomingMessage, response: ServerResponse) => {
    if (!world) return void response.destroy();
    void answer(world, host, request, response);
  };

  const regional = await listen(listener('regional'), options.regionalPort);
  const global = await listen(listener('global'), options.globalPort).catch(
    async (error: unknown) => {
      await regional.close();
      throw error;
    },
  );
  const origins = {
    global: `http://localhost:${global.port}`,
    regional: `http://localhost:${regional.port}`,
  };
  const startOver = (size: Size) => {
    const next = createWorld(options, origins, size, startOver);
    world?.dispose();
    world = next;
  };
  const close = async () => {
    world?.dispose();
    await Promise.all([global.close(), regional.close()]);
  };
  try {
    startOver(options.seed ?? 'full');
  } catch (error) {
    await close();
    throw error;
  }
  return { ...origins, close };
}

async function answer(
  world: World,
  host: Host,
  request: IncomingMessage,
  response: ServerResponse,
): Promise<void> {
  // A browser sends a POST again when a reused connection breaks, so none is reused.
  response.setHeader('Connection', 'close');
  response.setHeader('Date', new Date(world.clock.nowMs).toUTCString());
  allowLoopbackPages(request, response);
  if (request.method === 'OPTIONS') return void response.writeHead(204).end();

  const method = request.method ?? 'GET';
  const [path = '/', search = ''] = splitOnce(request.url ?? '/', '?');
  const isControl = path.startsWith('/control/');
  const disturbance = isControl ? {} : disturb(world, { host, method, path });
  const call: ReceivedCall = {
    host,
    method,
    path,
    query: search,
    body: null,
    status: null,
    ts: world.clock.now,
    headers: { ...request.headers, authorization: undefined },
  };
  if (!isControl) world.calls.push(call);
  if (world.calls.length > keptCalls) world.calls.shift();
  if (disturbance.refuse) return void response.destroy();

  let reply: Reply;
  try {
    const content = await readBody(request);
    call.body = describeBody(request, content);
    const query = new Query(search);
    call.query = query;
    if (disturbance.failure) throw disturbance.failure;
    const received = { host, query, headers: request.headers, content, kept: call };
    reply = await handle(world, method, path, received);
  } catch (error) {
    reply = replyToFailure(error);
  }

  if (!isControl && !(await arrives(world, disturbance))) return void response.destroy();
  const { status, headers, content } = damaged(reply, disturbance);
  call.status = status;
  response.writeHead(status, headers).end(content);
}

async function handle(
  world: World,
  method: string,
  path: string,
  received: Received,
): Promise<Reply> {
  const segments = path.replace(/^\//, '').replace(/\/$/, '').split('/').map(decode);
  const match = findRoute(routes, method, segments);
  if (!match || !['both', received.host].includes(match.route.host)) {
    if (isUnansweredResource(segments)) {
      throw new Failure('NotImplementedError', 'The sandbox doesn’t know this call yet.');
    }
    throw new Failure('NotFoundError', 'This address leads nowhere.');
  }

  const { route } = match;
  // The route's own signature named these parameters.
  const params = match.params as never;
  const result = route.isOpen
    ? await route.handle(new OpenCall(world, params, received))
    : await route.handle(
        new RiderCall(world, params, received, authenticate(world, received.headers.authorization)),
      );
  if (result instanceof Reply) return result;
  return result === undefined ? new Reply(204, {}) : json(route.status, result);
}

/** The platform has it and the sandbox lacks it: told apart, so that a gap is seen, not guessed. */
const isUnansweredResource = ([root, resource]: string[]) =>
  root === 'v1' &&
  Object.values(Resources).some((path) => path.split('/')[0] === resource) &&
  !routes.some(({ segments }) => segments[1] === resource);

/** False when the connection breaks instead. */
async function arrives(world: World, { delayMs, released, lose }: Disturbance): Promise<boolean> {
  // Ends early, by a rejection, together with the world.
  if (delayMs) await wait(delayMs, undefined, { signal: world.ended }).catch(() => {});
  await released;
  return !lose && !world.ended.aborted;
}

function damaged(reply: Reply, { body }: Disturbance): Reply {
  const type = { 'Content-Type': 'application/json' };
  if (body === 'empty') return new Reply(200, type);
  if (body === 'record') return json(200, {});
  if (body === 'id') {
    // A removal answers nothing.
    const { id } = JSON.parse(String(reply.content) || '{}') as { id?: string };
    return json(200, { id });
  }
  if (body === 'html') return Reply.html('<html><body>It works!</body></html>');
  if (body === 'truncated') {
    const half = Math.ceil(reply.content.length / 2);
    return new Reply(200, type, reply.content.slice(0, half));
  }
  return reply;
}

const json = (status: number, value: unknown) =>
  new Reply(status, { 'Content-Type': 'application/json' }, JSON.stringify(value));

function replyToFailure(error: unknown): Reply {
  if (error instanceof Failure) return json(error.status, error.body);
  console.error(error);
  const failure = new Failure('InternalServerError', 'Something went wrong. Please try again.');
  return json(failure.status, failure.body);
}

function allowLoopbackPages(request: IncomingMessage, response: ServerResponse): void {
  const { origin } = request.headers;
  response.setHeader('Vary', 'Origin');
  if (!origin || !/^https?:\/\/(localhost|127\.0\.0\.1|\[::1\])(:\d+)?$/.test(origin)) return;
  response.setHeader('Access-Control-Allow-Origin', origin);
  response.setHeader('Access-Control-Allow-Methods', 'GET, POST, PUT, PATCH, DELETE');
  response.setHeader(
    'Access-Control-Allow-Headers',
    'Authorization, Accept-Language, Content-Type, x-yarvo-recaptcha-token',
  );
  response.setHeader('Access-Control-Expose-Headers', 'Date');
  response.setHeader('Access-Control-Max-Age', '600');
}

async function readBody(request: IncomingMessage): Promise<Buffer> {
  const parts: Buffer[] = [];
  let size = 0;
  for await (const part of request) {
    const chunk = Buffer.from(part);
    size += chunk.length;
    if (size <= largestBody) parts.push(chunk);
  }
  if (size > largestBody) throw new Failure('ValidationError', 'The file is larger than 10 MB.');
  return Buffer.concat(parts);
}

function describeBody(request: IncomingMessage, content: Buffer): unknown {
  if (content.length === 0) return null;
  const type = request.headers['content-type'] ?? '';
  if (type.startsWith('multipart/')) return `${content.length} bytes of ${type.split(';')[0]}`;
  try {
    return readJson(content);
  } catch {
    return content.toString();
  }
}

function decode(segment: string): string {
  try {
    return decodeURIComponent(segment);
  } catch {
    throw new Failure('BadRequestError', 'The address holds a character that can’t be read.');
  }
}

function splitOnce(text: string, by: string): string[] {
  const at = text.indexOf(by);
  return at < 0 ? [text] : [text.slice(0, at), text.slice(at + 1)];
}

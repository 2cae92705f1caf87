import type { IncomingHttpHeaders } from 'node:http';
import type { Check } from './checks';
import { Failure } from './Failure';
import { page, type Page } from './page';
import type { Query } from './Query';
import type { Records, RecordsOf, Stored } from './Records';
import type { Session } from './tokens';
import type { Host, ReceivedCall, World } from './World';

export type Received = {
  host: Host;
  query: Query;
  headers: IncomingHttpHeaders;
  content: Buffer;
  /** Its entry in the record of calls. */
  kept: ReceivedCall;
};

/** Node's own FormData, whose type React Native's global one hides. */
type Form = { get(name: string): File | string | null };

/** A call that needs no token. */
export class OpenCall<P = unknown> {
  constructor(
    readonly world: World,
    readonly params: P,
    readonly received: Received,
  ) {}

  get query(): Query {
    return this.received.query;
  }

  /** Two letters, `en` when the app names none. */
  get language(): string {
    return this.received.headers['accept-language']?.slice(0, 2).toLowerCase() ?? 'en';
  }

  /** The JSON body, as the check wants it. */
  body<T>(check: Check<T>): T {
    return check(readJson(this.received.content), 'The body');
  }

  /** The fields of a `multipart/form-data` body. */
  async form(): Promise<Form> {
    const type = this.received.headers['content-type'] ?? '';
    try {
      const body = new Uint8Array(this.received.content);
      const form: unknown = await new Response(body, {
        headers: { 'Content-Type': type },
      }).formData();
      return form as Form;
    } catch {
      throw new Failure('BadRequestError', 'The upload can’t be read.');
    }
  }

  /** The part of a list that the query asks for. */
  page<T extends { id: string; createdAt: number }>(rows: T[]): Page<T> {
    return page(this.query, rows);
  }
}

/** A call of a signed-in rider. */
export class RiderCall<P = unknown> extends OpenCall<P> {
  constructor(
    world: World,
    params: P,
    received: Received,
    readonly session: Session,
  ) {
    super(world, params, received);
  }

  get riderId(): string {
    return this.session.userId;
  }

  get organizationId(): string {
    return this.session.organizationId;
  }

  /** What this rider may see of a kind. */
  records<T extends { id: string }>(kind: RecordsOf<T>): Records<T> {
    return kind(this.world).of({ organizationId: this.organizationId, riderId: this.riderId });
  }

  record<T extends { id: string }>(kind: RecordsOf<T>, id: string): Stored<T> {
    return this.records(kind).get(id);
  }
}

export function readJson(content: Buffer): unknown {
  if (content.length === 0) return {};
  try {
    return JSON.parse(content.toString());
  } catch {
    throw new Failure('BadRequestError', 'The body is no JSON text.');
  }
}

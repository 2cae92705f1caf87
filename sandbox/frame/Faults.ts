import {
  either,
  flag,
  list,
  mapping,
  number,
  object,
  oneOf,
  optional,
  text,
  whole,
  type Checked,
} from './checks';
import { fail, Failure } from './Failure';
import { newId } from './ids';
import type { Host } from './World';

const faultShape = {
  method: optional(text),
  path: text,
  host: optional(oneOf<Host>({ global: 'global', regional: 'regional' })),
  skip: optional(whole),
  times: optional(whole),
  effect: object({
    refuse: optional(flag),
    lose: optional(flag),
    status: optional(whole),
    name: optional(text),
    message: optional(text),
    metadata: optional(mapping),
    delay: optional(either(number, list(number))),
    hold: optional(flag),
    body: optional(
      oneOf({ empty: 'empty', record: 'record', id: 'id', html: 'html', truncated: 'truncated' }),
    ),
  }),
};

type FaultRule = Checked<typeof faultShape>;

type Fault = FaultRule & {
  id: string;
  /** Calls that matched so far, those let through by `skip` among them. */
  seen: number;
  released: Promise<void>;
  release: () => void;
};

/** What happens to one answer on purpose. */
export type Disturbance = {
  /** The connection breaks before the call takes effect. */
  refuse?: boolean;
  /** The call takes effect, then the connection breaks. */
  lose?: boolean;
  failure?: Failure;
  /** `record`: one without members; `id`: one without any other. */
  body?: 'empty' | 'record' | 'id' | 'html' | 'truncated';
  delayMs?: number;
  released?: Promise<void>;
};

/** Faults ordered by a test: the first that matches a call applies. */
export class Faults {
  private readonly faults = new Map<string, Fault>();

  add(rule: unknown) {
    const checked = object(faultShape)(rule, 'fault');
    let release = () => {};
    const released = new Promise<void>((resolve) => (release = resolve));
    const fault = { ...checked, id: newId(), seen: 0, released, release };
    this.faults.set(fault.id, fault);
    return { ...checked, id: fault.id };
  }

  /** Holds no answer back any more. What else the fault does, it also does to a call still to come. */
  release(id: string): void {
    const fault = this.faults.get(id) ?? fail('NotFoundError', 'There is no such fault.');
    fault.release();
  }

  remove(id: string): void {
    this.release(id);
    this.faults.delete(id);
  }

  removeAll(): void {
    for (const id of [...this.faults.keys()]) this.remove(id);
  }

  /** Counts the call and tells what its answer must suffer. */
  meet(call: { host: Host; method: string; path: string }): Disturbance {
    const fault = [...this.faults.values()].find(
      (each) => !isUsedUp(each) && matches(each, call) && each.seen++ >= (each.skip ?? 0),
    );
    if (!fault) return {};

    const { refuse, lose, status, name, message, metadata, delay, hold, body } = fault.effect;
    const usual = status === undefined ? undefined : Failure.ofStatus(status, message);
    return {
      refuse,
      lose,
      body,
      failure: usual && new Failure(name ?? usual.failureName, usual.message, metadata, status),
      delayMs: Array.isArray(delay) ? delay[fault.seen - 1 - (fault.skip ?? 0)] : delay,
      released: hold ? fault.released : undefined,
    };
  }
}

const isUsedUp = ({ times, skip = 0, seen }: Fault) => times !== undefined && seen >= skip + times;

function matches(fault: Fault, call: { host: Host; method: string; path: string }): boolean {
  if (fault.host && fault.host !== call.host) return false;
  if (fault.method && fault.method.toUpperCase() !== call.method) return false;

  const path = call.path === '/' ? '/' : call.path.replace(/\/$/, '');
  const pattern = fault.path.length > 1 ? fault.path.replace(/\/$/, '') : fault.path;
  const isCall = path.startsWith('/v1/');
  // Pictures and pages of third parties are met only by a path of their own, such as /media/*.
  if (pattern === '*') return isCall || path === '/';
  const wanted = pattern.startsWith('/') ? pattern : `/v1/${pattern}`;
  return new RegExp(`^${wanted.split('*').map(escapeText).join('.*')}$`).test(path);
}

const escapeText = (text: string) => text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');

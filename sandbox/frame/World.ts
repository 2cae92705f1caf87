import type { SandboxOptions } from '../options';
import { Clock } from './Clock';
import { Faults } from './Faults';
import type { Size } from './route';

export type Host = 'global' | 'regional';
export type Origins = Record<Host, string>;

export type ReceivedCall = {
  host: Host;
  method: string;
  path: string;
  query: unknown;
  headers: Record<string, unknown>;
  body: unknown;
  /** Null as long as no answer has left, and for good when none did. */
  status: number | null;
  /** Time of the stand-in's clock. */
  ts: number;
};

/** All that one stand-in knows. A reset makes a new one; state of a family hangs on it by `perWorld`. */
export class World {
  readonly clock: Clock;
  readonly faults = new Faults();
  readonly calls: ReceivedCall[] = [];
  isSeeding = true;
  private readonly end = new AbortController();

  constructor(
    readonly options: SandboxOptions,
    readonly origins: Origins,
    /** Puts a new world in the place of this one. */
    readonly startOver: (size: Size) => void,
  ) {
    this.clock = new Clock(options.now, options.frozen);
  }

  /** Fires when this world is over: answers still on their way are dropped. */
  get ended(): AbortSignal {
    return this.end.signal;
  }

  dispose(): void {
    this.end.abort();
    this.faults.removeAll();
  }
}

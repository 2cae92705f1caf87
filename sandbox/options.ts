import { parseArgs } from 'node:util';
import { Size } from './frame/route';

/** How the stand-in starts. Each has a default. */
export type SandboxOptions = {
  /** 0 takes a free port. */
  globalPort?: number;
  regionalPort?: number;
  /** Start of the clock, in Unix seconds. */
  now?: number;
  /** The clock moves only when told. */
  frozen?: boolean;
  /** Rides run this many times as fast. */
  speed?: number;
  latencyMs?: number;
  /** Feature flags of every organisation. */
  flags?: string[] | 'all';
  scenarios?: string[];
  /** Which records there are at the start. */
  seed?: Size;
  /** A phone code that always passes. */
  code?: string;
  /** Origins or addresses to which the identity redirect may lead. */
  returnTo?: string[];
  reviewer?: { name: string; password: string };
  /** Signs the tokens. Fixed without it, so that a stored sign-in survives a restart. */
  tokenSecret?: string;
  /** Told what a person at the terminal wants to know, such as a phone code just asked for. */
  log?: (line: string) => void;
};

export type StartOptions = SandboxOptions & { appPort: number; open: boolean };

const help: Record<string, string> = {
  'app-port': 'port of the app’s page, 0 for a free one',
  'global-port': 'port of the global host, 0 for a free one',
  'regional-port': 'port of the regional host, 0 for a free one',
  'no-open': 'doesn’t open the page',
  now: 'start of the clock, Unix seconds or ISO time',
  frozen: 'the clock moves only when told',
  speed: 'rides run so many times as fast',
  latency: 'milliseconds added to every answer',
  flags: 'feature flags of every organisation, a,b or all',
  scenario: 'a scenario that is on from the start, repeatable',
  seed: `records of the start: ${Object.keys(Size).join(', ')}`,
  code: 'a phone code that always passes',
  'return-to': 'where the identity redirect may lead, repeatable',
  reviewer: 'name:password of the test login',
  'token-secret': 'key that signs the tokens',
};

/** Reads the options of the command line. What can't be read is told in a sentence that helps. */
export function parseOptions(args: string[]): StartOptions {
  const values = readArguments(args);
  const [name, password] = (values.reviewer ?? 'reviewer:letmein').split(':');
  if (!name || !password) throw new Error('--reviewer takes name:password.');

  return {
    appPort: port('app-port', values['app-port'], 4100),
    globalPort: port('global-port', values['global-port'], 4101),
    regionalPort: port('regional-port', values['regional-port'], 4102),
    open: !values['no-open'],
    now: values.now === undefined ? undefined : readTime(values.now),
    frozen: values.frozen,
    speed: atLeast(0.001, 'speed', values.speed),
    latencyMs: atLeast(0, 'latency', values.latency),
    flags: values.flags === 'all' ? 'all' : values.flags?.split(',').filter(Boolean),
    scenarios: values.scenario,
    seed: readSize(values.seed),
    code: values.code,
    returnTo: values['return-to'],
    reviewer: { name, password },
    tokenSecret: values['token-secret'],
  };
}

/** Unix seconds, from such seconds or from an ISO time. */
export function readTime(time: string | number): number {
  const ts = /^\d+$/.test(String(time)) ? Number(time) : Math.floor(Date.parse(`${time}`) / 1000);
  if (!Number.isFinite(ts)) {
    throw new Error(`"${time}" is no time. Give Unix seconds or a time such as 2026-03-01T08:00Z.`);
  }
  return ts;
}

function readArguments(args: string[]) {
  try {
    return parseArgs({
      args,
      options: {
        'app-port': { type: 'string' },
        'global-port': { type: 'string' },
        'regional-port': { type: 'string' },
        'no-open': { type: 'boolean' },
        now: { type: 'string' },
        frozen: { type: 'boolean' },
        speed: { type: 'string' },
        latency: { type: 'string' },
        flags: { type: 'string' },
        scenario: { type: 'string', multiple: true },
        seed: { type: 'string' },
        code: { type: 'string' },
        'return-to': { type: 'string', multiple: true },
        reviewer: { type: 'string' },
        'token-secret': { type: 'string' },
      },
    }).values;
  } catch (error) {
    const reason = error instanceof Error ? error.message.split('. ')[0] : String(error);
    const known = Object.entries(help).map(([name, does]) => `  --${name.padEnd(14)} ${does}`);
    throw new Error([`${reason}. These options are known:`, ...known].join('\n'));
  }
}

function readSize(name = 'full'): Size {
  if (name in Size) return name as Size;
  throw new Error(`--seed takes one of ${Object.keys(Size).join(', ')}.`);
}

function port(name: string, value: string | undefined, fallback: number): number {
  const number = value === undefined ? fallback : Number(value);
  if (value === '' || !Number.isInteger(number) || number < 0 || number > 65535) {
    throw new Error(`--${name} takes a port from 0 to 65535; 0 picks a free one.`);
  }
  return number;
}

function atLeast(least: number, name: string, value: string | undefined): number | undefined {
  if (value === undefined) return undefined;
  const number = Number(value || NaN);
  if (!(number >= least)) throw new Error(`--${name} takes a number from ${least} up.`);
  return number;
}

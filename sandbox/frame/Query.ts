import type { Check } from './checks';
import { Failure } from './Failure';

/** The query of a call. A list may come as `a=1&a=2`, `a[]=1&a[]=2`, `a=1,2` or `a=1|2`. */
export class Query {
  private readonly values = new Map<string, string[]>();
  private readonly parameters: URLSearchParams;

  constructor(search: string) {
    this.parameters = new URLSearchParams(search);
    for (const [key, value] of this.parameters) {
      if (key.endsWith('[][]')) {
        throw new Failure('BadRequestError', `The query key ${key} has doubled brackets.`);
      }
      if (value === '' || value === 'null') continue;
      const name = key.replace(/\[\]$/, '');
      this.values.set(name, [...(this.values.get(name) ?? []), value]);
    }
  }

  text(name: string): string | undefined {
    return this.values.get(name)?.[0];
  }

  number(name: string): number | undefined {
    const value = this.text(name);
    if (value === undefined) return undefined;
    const parsed = Number(value);
    if (!Number.isFinite(parsed)) {
      throw new Failure('ValidationError', `${name} must be a number.`);
    }
    return parsed;
  }

  /** Undefined when the key is absent: no wish, not an empty list. */
  texts(name: string): string[] | undefined {
    return this.values.get(name)?.flatMap((value) => value.split(/[,|]/));
  }

  /** Values that are JSON texts of records, such as `riders[]`. */
  records<T>(name: string, check: Check<T>): T[] {
    return (this.values.get(name) ?? []).map((value) => {
      try {
        return check(JSON.parse(value), name);
      } catch {
        throw new Failure('ValidationError', `${name} holds a value that can't be read.`);
      }
    });
  }

  /** As it came, for the record of calls. */
  toJSON(): Record<string, string | string[]> {
    const keys = [...new Set(this.parameters.keys())];
    return Object.fromEntries(
      keys.map((key) => {
        const all = this.parameters.getAll(key);
        return [key, all.length === 1 ? (all[0] ?? '') : all];
      }),
    );
  }
}

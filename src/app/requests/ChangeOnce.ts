import { demandRecord } from '@/app/answers/demandRecord';
import { type Check, recordWith } from '@/app/persistence/storedFields';
import { RunningCalls } from '@/app/RunningCalls';
import { isOutcomeUnknown } from './isOutcomeUnknown';

/** Tells a change from others of its kind: the sum, the code. */
type Purpose = string | number;

interface Row {
  id: string;
}

interface Change<Result> {
  purpose: Purpose;
  /** What the platform holds of changes for this purpose. It may hold others, too. */
  list: () => Promise<readonly (Result & Row)[]>;
  /** What the app knows of that list: saves a first try the wait for it. */
  known?: readonly Row[];
  send: () => Promise<Result>;
  /** Brings what an earlier try did up to date. Until this succeeds, that try stays open. */
  complete?: (late: Result & Row) => Promise<Result>;
  /** What to fail with when neither the change nor the list got an answer. */
  explainUnknown?: (error: unknown) => unknown;
}

/**
 * For what must not happen twice, such as a payment. When an answer gets lost, the platform's list
 * tells whether the change was made: at once, and again before the next try. Each rider needs one of
 * their own, or purposes of their own, as a change may outlast the session.
 */
export class ChangeOnce<Result extends Partial<Row> = Row> {
  /** By purpose: what the list held before a change of which nobody knows whether it was made. */
  private readonly lost = new Map<Purpose, Set<string>>();
  private readonly running = new RunningCalls<Purpose, Result>();

  /** `isWhole`: whether a result can be shown. Any other says as little as no answer. */
  constructor(private readonly isWhole: Check = recordWith({})) {}

  /** Joins the same change while it runs: the rider may have left its screen and come back. */
  make(change: Change<Result>): Promise<Result> {
    const { purpose, known, list, complete } = change;
    return this.running.join(purpose, async () => {
      if (known && !this.lost.has(purpose)) return this.send(change, known);

      const held = await list();
      const late = this.findLate(purpose, held);
      if (!late) return this.send(change, held);
      const result = demandRecord(complete ? await complete(late) : late, this.isWhole);
      this.settle(purpose, late);
      return result;
    });
  }

  /** For when the rider sees the list: a change that it holds may be made again. */
  noteShown(getRows: (purpose: Purpose) => readonly Row[]): void {
    for (const purpose of [...this.lost.keys()]) {
      const late = this.findLate(purpose, getRows(purpose));
      if (late) this.settle(purpose, late);
    }
  }

  /** The first half of `make`: what an earlier try did after all, if the list holds it by now. */
  takeLate<Held extends Row>(purpose: Purpose, held: readonly Held[]): Held | undefined {
    const late = this.findLate(purpose, held);
    if (!late) return undefined;
    this.settle(purpose, demandRecord(late, this.isWhole));
    return late;
  }

  /** The second half, for when the first has found nothing. `held` is what the list held then. */
  async send(
    { purpose, list, send, explainUnknown = (error) => error }: Change<Result>,
    held: readonly Row[],
  ): Promise<Result> {
    try {
      const result = demandRecord(await send(), this.isWhole);
      this.settle(purpose, result);
      return result;
    } catch (error) {
      if (!isOutcomeUnknown(error)) throw error;

      this.lost.set(purpose, new Set(held.map(({ id }) => id)));
      const found = await list()
        .then((rows) => this.takeLate(purpose, rows))
        .catch((failure: unknown) => {
          throw explainUnknown(failure);
        });
      if (!found) throw error;
      return found;
    }
  }

  private findLate<Held extends Row>(purpose: Purpose, held: readonly Held[]): Held | undefined {
    const known = this.lost.get(purpose);
    return known && held.find(({ id }) => !known.has(id));
  }

  private settle(purpose: Purpose, { id }: Partial<Row>): void {
    this.lost.delete(purpose);
    // Nor is it what another lost change did.
    if (id) this.lost.forEach((known) => known.add(id));
  }
}

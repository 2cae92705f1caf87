import { isOutcomeUnknown } from './isOutcomeUnknown';

/** Tells a change from others of its kind: the sum, the code. */
type Purpose = string | number;

interface Change<Result> {
  purpose: Purpose;
  /** What the platform holds of changes for this purpose. */
  list: () => Promise<readonly (Result & { id: string })[]>;
  send: () => Promise<Result>;
}

/**
 * For what must not happen twice, such as a payment. When an answer gets lost, the platform's list
 * tells whether the change was made: at once, and again before the next try. Each rider needs one of
 * their own, as a change may outlast the session.
 */
export class ChangeOnce<Result> {
  /** A change of which nobody knows whether it was made, and what the list held before it. */
  private lost: { purpose: Purpose; known: ReadonlySet<string> } | null = null;
  private readonly running = new Map<Purpose, Promise<Result>>();

  /** Joins the same change while it runs: the rider may have left its screen and come back. */
  make(change: Change<Result>): Promise<Result> {
    const { purpose } = change;
    const running =
      this.running.get(purpose) ?? this.run(change).finally(() => this.running.delete(purpose));
    this.running.set(purpose, running);
    return running;
  }

  /** For when the rider sees the list: a change that it holds may be made again. */
  noteShown(getRows: (purpose: Purpose) => readonly { id: string }[]): void {
    if (this.lost) this.findLost(this.lost.purpose, getRows(this.lost.purpose));
  }

  private async run({ purpose, list, send }: Change<Result>): Promise<Result> {
    const rows = await list();
    const late = this.findLost(purpose, rows);
    if (late) return late;

    try {
      const result = await send();
      this.lost = null;
      return result;
    } catch (error) {
      if (!isOutcomeUnknown(error)) throw error;

      this.lost = { purpose, known: new Set(rows.map(({ id }) => id)) };
      const found = this.findLost(purpose, await list());
      if (!found) throw error;
      return found;
    }
  }

  private findLost<Row extends { id: string }>(
    purpose: Purpose,
    rows: readonly Row[],
  ): Row | undefined {
    const { lost } = this;
    if (lost?.purpose !== purpose) return undefined;

    const found = rows.find(({ id }) => !lost.known.has(id));
    if (found) this.lost = null;
    return found;
  }
}

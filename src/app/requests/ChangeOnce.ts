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
 * tells whether the change was made: at once, and again before the next try.
 */
export class ChangeOnce<Result> {
  /** A change of which nobody knows whether it was made, and what the list held before it. */
  private lost: { purpose: Purpose; known: ReadonlySet<string> } | null = null;

  async make({ purpose, list, send }: Change<Result>): Promise<Result> {
    const rows = await list();
    const late = this.findLost(purpose, rows);
    if (late) return late;

    try {
      const result = await send();
      this.forget();
      return result;
    } catch (error) {
      if (!isOutcomeUnknown(error)) throw error;

      this.lost = { purpose, known: new Set(rows.map(({ id }) => id)) };
      const found = this.findLost(purpose, await list());
      if (!found) throw error;
      return found;
    }
  }

  /** For when the rider sees the list: a change that it holds may be made again. */
  noteShown(getRows: (purpose: Purpose) => readonly { id: string }[]): void {
    if (this.lost) this.findLost(this.lost.purpose, getRows(this.lost.purpose));
  }

  forget(): void {
    this.lost = null;
  }

  private findLost<Row extends { id: string }>(
    purpose: Purpose,
    rows: readonly Row[],
  ): Row | undefined {
    const { lost } = this;
    if (lost?.purpose !== purpose) return undefined;

    const found = rows.find(({ id }) => !lost.known.has(id));
    if (found) this.forget();
    return found;
  }
}

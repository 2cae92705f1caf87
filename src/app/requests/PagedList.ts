import { makeAutoObservable, observableRef } from 'mobx';
import { handleSilently } from '@/app/errors/handleSilently';

/** Fetches what comes at a position. The next position is null after the last page. */
type FetchPage<Row, Position> = (
  position: Position,
) => Promise<{ rows: readonly Row[]; next: Position | null }>;

/** A list that grows page by page. It belongs to the screen that makes it, and goes with it. */
export class PagedList<Row extends { id: string }, Position> {
  /** Rows stay where they are once they show. */
  data: readonly Row[] = [];
  isLoading = false;
  /** The last page didn't come. Only the rider may ask for it again, or it would go on for ever. */
  hasFailed = false;
  private next: Position | null;

  constructor(
    first: Position,
    private readonly fetchPage: FetchPage<Row, Position>,
  ) {
    this.next = first;
    makeAutoObservable<this, 'next' | 'fetchPage'>(
      this,
      { data: observableRef, next: observableRef, fetchPage: false },
      { autoBind: true },
    );
  }

  get hasMoreData(): boolean {
    return this.next !== null;
  }

  /** Never fails. While a page is on its way, and after the last one, nothing happens. */
  async fetchMore(): Promise<void> {
    if (this.isLoading || this.next === null) return;

    this.isLoading = true;
    this.hasFailed = false;
    try {
      this.append(await this.fetchPage(this.next));
    } catch (error) {
      this.noteFailure();
      handleSilently(error);
    }
  }

  /** For a record that has changed since its page came. */
  replace(row: Row): void {
    this.data = this.data.map((shown) => (shown.id === row.id ? row : shown));
  }

  private append({ rows, next }: Awaited<ReturnType<FetchPage<Row, Position>>>): void {
    // Records that came or went meanwhile move the others to another page.
    const known = new Set(this.data.map(({ id }) => id));
    this.data = [...this.data, ...rows.filter(({ id }) => !known.has(id))];
    this.next = next;
    this.isLoading = false;
  }

  private noteFailure(): void {
    this.hasFailed = true;
    this.isLoading = false;
  }
}

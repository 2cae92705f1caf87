import type { OrderDirection } from '@/domain/enumerations/OrderDirection';

/** The answer of every list call. */
export interface ListPage<T> {
  data: T[];
  /** Matching records over all pages. */
  total: number;
  limit: number;
  skip: number;
}

/** What every list understands; a resource adds filters of its own. */
export interface ListQuery {
  /** Page size: most lists take 10 when it is absent, and at most 50. */
  limit?: number;
  skip?: number;
  fromCreatedAt?: number;
  toCreatedAt?: number;
  orderBy?: string;
  orderDirection?: OrderDirection;
  ids?: string[];
}

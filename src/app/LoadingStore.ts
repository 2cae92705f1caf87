import { makeAutoObservable } from 'mobx';

/** Named busy flags. Whoever needs some makes a store of their own. */
export class LoadingStore {
  static readonly DEFAULT_KEY = 'default';

  /** True while the latest operation under the key runs, false after it; no entry before the first. */
  loadingKeys = new Map<string, boolean>();

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  async execute<Result>(
    operation: Result | Promise<Result>,
    key = LoadingStore.DEFAULT_KEY,
  ): Promise<Result> {
    this.setLoading(key, true);
    try {
      return await operation;
    } finally {
      this.setLoading(key, false);
    }
  }

  isLoading(key = LoadingStore.DEFAULT_KEY): boolean | undefined {
    return this.loadingKeys.get(key);
  }

  private setLoading(key: string, isLoading: boolean): void {
    this.loadingKeys.set(key, isLoading);
  }
}

import type { PersistedStore } from './PersistedStore';
import { restoreStore } from './restoreStore';

type StoreLists = {
  /** Read back at start-up, one after another. */
  restored: readonly PersistedStore[];
  /** Emptied at sign-out and after a rejected sign-in, in this order. */
  cleared: readonly { clear(): void }[];
};

/** The shell, which knows every store, hands the lists over when it loads. */
export class PersistentStoreManager {
  private static lists: StoreLists = { restored: [], cleared: [] };

  static setStores(lists: StoreLists): void {
    PersistentStoreManager.lists = lists;
  }

  static async hydrateStores(): Promise<void> {
    for (const store of PersistentStoreManager.lists.restored) await restoreStore(store);
  }

  static clearStores(): void {
    for (const store of PersistentStoreManager.lists.cleared) store.clear();
  }
}

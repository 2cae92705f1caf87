import { HostStore } from '@/app/hosts/HostStore';
import { PersistentStoreManager } from '@/app/persistence/PersistentStoreManager';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';

/** What start-up reads back, what the end of a session empties and what each minute refreshes. */
export function setStoreLists(): void {
  PersistentStoreManager.setStores({
    restored: [HostStore, AuthenticatorHelper],
    cleared: [AuthenticatorHelper],
  });
  AuthenticatorHelper.setStoreRefreshes([]);
}

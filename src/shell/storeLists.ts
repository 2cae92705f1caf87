import { HostStore } from '@/app/hosts/HostStore';
import { PersistentStoreManager } from '@/app/persistence/PersistentStoreManager';
import { AnswerCache } from '@/app/requests/AnswerCache';
import { RequestStore } from '@/app/rides/RequestStore';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';

/** What start-up reads back, what the end of a session empties and what each minute refreshes. */
export function setStoreLists(): void {
  PersistentStoreManager.setStores({
    restored: [HostStore, AuthenticatorHelper],
    // After the request store: whatever else a session filled.
    cleared: [AuthenticatorHelper, RequestStore, AnswerCache],
  });
  AuthenticatorHelper.setStoreRefreshes([RequestStore.refreshData]);
}

import { makeAutoObservable, runInAction, when } from 'mobx';
import { AnalyticsHelper } from '@/app/analytics/AnalyticsHelper';
import { EventName } from '@/app/analytics/EventName';
import { LatestCall } from '@/app/LatestCall';
import { PersistentStoreManager } from '@/app/persistence/PersistentStoreManager';
import { ApiStore } from '@/app/requests/ApiStore';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { completeSignIn } from '@/app/signin/completeSignIn';
import { isFromCurrentSession } from '@/app/signin/SessionMark';
import { ErrorName } from '@/domain/errors/ErrorName';
import { InitState } from './InitState';

/** After this long without an outcome the rider is told, and may try again. */
const PATIENCE_MS = 15_000;

const SIGNED_OUT_NAMES: readonly unknown[] = [
  ErrorName.UnauthorizedError,
  ErrorName.InvalidTokenError,
];

/** Decides what the rider sees first: the home hub, the login, or that there is no connection. */
export class AppInitializer {
  initState = InitState.Loading;
  /** The sign-in is being refreshed, and not yet for so long that a new try makes sense. */
  isLoading = false;

  private restored: Promise<void> | null = null;
  private readonly runs = new LatestCall();

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  start(): Promise<void> {
    return this.refreshSignIn();
  }

  retry(): Promise<void> {
    return this.refreshSignIn();
  }

  private async refreshSignIn(): Promise<void> {
    const isLatest = this.runs.begin();
    this.isLoading = true;
    const patience = setTimeout(() => {
      if (isLatest()) this.settle(InitState.NoConnection);
    }, PATIENCE_MS);

    const outcome = await this.findOutcome();
    clearTimeout(patience);
    if (!isLatest()) return;
    this.settle(outcome);
    if (outcome === InitState.NoConnection) this.retryOnceConnected(isLatest);
  }

  /** Out of the tunnel, the rider sees their ride without pressing anything. */
  private retryOnceConnected(isLatest: () => boolean): void {
    ApiStore.handleNetworkError();
    // In the background nothing asks for the connection.
    if (ApiStore.connected) return;
    when(
      () => ApiStore.connected,
      () => {
        if (isLatest()) void this.retry();
      },
    );
  }

  private async findOutcome(): Promise<InitState> {
    try {
      // Read back once: a retry goes on with what the stores hold.
      this.restored ??= restoreStores();
      await this.restored;
      await AuthenticatorHelper.fetchGlobalApp();
      await AuthenticatorHelper.refreshUserAndOrgData();
      await completeSignIn();
      return judgeSignIn();
    } catch (error) {
      const isRefused = SIGNED_OUT_NAMES.includes((error as Error | null)?.name);
      // The global host gets no token: its refusal says nothing of the sign-in.
      return isRefused && isFromCurrentSession(error)
        ? InitState.NotLoggedIn
        : InitState.NoConnection;
    }
  }

  private settle(outcome: InitState): void {
    runInAction(() => {
      this.initState = outcome;
      this.isLoading = false;
    });
  }
}

async function restoreStores(): Promise<void> {
  await PersistentStoreManager.hydrateStores();
  // Only now is it known whether the rider's organisation wants usage events.
  AnalyticsHelper.track(EventName.AppLoad);
}

function judgeSignIn(): InitState {
  const { user, organization, userOrgToken } = AuthenticatorHelper;
  if (!user || !organization || !userOrgToken) return InitState.NotLoggedIn;

  return user.phoneNumber ? InitState.LoggedIn : InitState.NotLoggedIn;
}

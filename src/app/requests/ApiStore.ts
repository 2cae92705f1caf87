import { makeAutoObservable } from 'mobx';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { isInForeground } from '@/device/appState';
import { Time } from '@/domain/time/Time';
import { toMilliseconds } from '@/domain/time/units';
import { request } from './request';
import { READ_TIMEOUT } from './timeouts';

/** Whether the app reaches the platform. Once it doesn't, it asks again every few seconds. */
export class ApiStoreClass {
  readonly name = 'ApiStore';
  readonly retryInterval = 5;

  connected = true;
  /** 0 also while the host is being asked. */
  secondsUntilRetry = 0;

  /** There is one countdown at a time, or one question to the host. */
  private timer: ReturnType<typeof setTimeout> | undefined;
  private isAsking = false;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  handleNetworkSuccess(): void {
    this.secondsUntilRetry = 0;
    this.connected = true;
  }

  handleNetworkError(_error?: unknown): void {
    if (!this.connected || !isInForeground()) return;
    this.connected = false;
    // Without an answer to the running question the countdown follows by itself.
    if (!this.isAsking) this.scheduleRetry();
  }

  scheduleRetry(): void {
    this.secondsUntilRetry = this.retryInterval;
    this.countOn();
  }

  async tickRetry(): Promise<void> {
    this.secondsUntilRetry = Math.max(0, this.secondsUntilRetry - 1);
    if (this.secondsUntilRetry === 0) await this.checkConnection();
    else this.countOn();
  }

  async checkConnection(): Promise<void> {
    this.isAsking = true;
    try {
      await request(AuthenticatorHelper.getUserOrgToken()).get(
        AuthenticatorHelper.getRegionalHost(),
        {
          params: { unique_key: Time.getNowTs() },
          timeout: toMilliseconds(READ_TIMEOUT),
          // Any page will do: that the host answers is all there is to know.
          transformResponse: () => ({}),
        },
      );
      this.handleNetworkSuccess();
    } catch {
      this.scheduleRetry();
    } finally {
      this.isAsking = false;
    }
  }

  private countOn(): void {
    clearTimeout(this.timer);
    this.timer = setTimeout(this.tickRetry, 1000);
  }
}

export const ApiStore = new ApiStoreClass();

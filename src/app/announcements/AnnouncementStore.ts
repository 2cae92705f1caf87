import { makeAutoObservable, observableRef } from 'mobx';
import { keepUnchanged } from '@/app/answers/keepUnchanged';
import { handleSilently } from '@/app/errors/handleSilently';
import { LatestRiderCall } from '@/app/signin/LatestRiderCall';
import type { PersistedStore } from '@/app/persistence/PersistedStore';
import { isId, listOf } from '@/app/persistence/storedFields';
import { getActiveAnnouncements } from '@/app/requests/riderRecords';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import type { DevicePosition } from '@/device/locationService.types';
import type { Announcement } from '@/domain/records/Announcement';

/** What the organisation announces where the rider is. */
export class AnnouncementStoreClass implements PersistedStore {
  readonly name = 'AnnouncementStore';
  readonly storedFields = { acknowledgedAnnouncements: listOf(isId) };

  announcements: readonly Announcement[] = [];
  /** Ids of what was accepted on this device, by whichever rider. Only the device knows. */
  acknowledgedAnnouncements: string[] = [];

  private readonly latest = new LatestRiderCall();
  private newestFetch = Promise.resolve();

  constructor() {
    makeAutoObservable<this, 'newestFetch'>(
      this,
      { announcements: observableRef, newestFetch: false },
      { autoBind: true },
    );
  }

  /** Ends with the newest fetch: only then what an overtaken one was asked for is here, too. */
  async getAnnouncements(position?: DevicePosition | null): Promise<void> {
    this.newestFetch = this.fetchAnnouncements(position);
    let fetched;
    do {
      fetched = this.newestFetch;
      await fetched;
    } while (fetched !== this.newestFetch);
  }

  getFirstAnnouncement(): Announcement | undefined {
    return this.announcements[0];
  }

  acknowledge(id: string): void {
    this.acknowledgedAnnouncements.push(id);
  }

  isAcknowledged(id: string): boolean {
    return this.acknowledgedAnnouncements.includes(id);
  }

  /** What was accepted stays. */
  clear(): void {
    this.announcements = [];
  }

  private async fetchAnnouncements(position?: DevicePosition | null): Promise<void> {
    const token = AuthenticatorHelper.userOrgToken;
    if (!token) return;

    const isWanted = this.latest.begin();
    const { latitude = null, longitude = null } = position?.coords ?? {};
    try {
      const answer = await getActiveAnnouncements(token, latitude, longitude);
      if (answer && isWanted()) this.setAnnouncements(answer.body.announcements);
    } catch (error) {
      handleSilently(error);
    }
  }

  private setAnnouncements(announcements: readonly Announcement[]): void {
    this.announcements = keepUnchanged(this.announcements, announcements);
  }
}

export const AnnouncementStore = new AnnouncementStoreClass();

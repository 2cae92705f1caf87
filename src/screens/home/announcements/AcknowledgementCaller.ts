/*
 * Finds the first announcement still to be accepted, hands it to the opener and looks for the next
 * when its callback comes.
 */
import { AnnouncementStore } from '@/app/announcements/AnnouncementStore';
import type { Announcement } from '@/domain/records/Announcement';

export interface Acknowledgement {
  announcement: Announcement;
  onAcknowledge: () => void;
}

/** Opens the announcements that the rider must accept, one after the other. */
export class AcknowledgementCaller {
  private isOpen = false;
  private isStopped = false;

  constructor(private readonly open: (acknowledgement: Acknowledgement) => void) {}

  check = (): void => {
    if (this.isOpen || this.isStopped) return;

    const announcement = AnnouncementStore.announcements.find(
      ({ id, isAcknowledgementRequired }) =>
        isAcknowledgementRequired && !AnnouncementStore.isAcknowledged(id),
    );
    if (!announcement) return;

    // Set before the opening, so that further checks do nothing until onAcknowledge resets it.
    this.isOpen = true;
    this.open({
      announcement,
      onAcknowledge: () => {
        this.isOpen = false;
        this.check();
      },
    });
  };

  stop(): void {
    // Final: even a pending onAcknowledge opens nothing more.
    this.isStopped = true;
  }
}

import type { AnnouncementIcon } from '@/domain/enumerations/AnnouncementIcon';

export type Announcement = {
  id: string;
  title: string;
  details: string;
  icon: AnnouncementIcon;
  /** "#" and three or six hexadecimal digits. */
  color: string;
  openUrl: string | null;
  createdAt: number;
  startDate: string | null;
  endDate: string | null;
  /** Acceptance stays on the device: the platform never hears of it. */
  isAcknowledgementRequired: boolean;
};

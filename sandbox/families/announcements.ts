import { AnnouncementIcon } from '@/domain/enumerations/AnnouncementIcon';
import type { Announcement } from '@/domain/records/Announcement';
import type { Position } from '@/domain/records/Geometry';
import { cities } from '../cities';
import { defineRecords } from '../frame/Records';
import { route, type Family } from '../frame/route';
import { isInside } from '../geometry';
import { localDate } from '../localTime';
import { streetsOf } from '../streets';
import { timezoneOf } from './organizations';

/** With an area, it is for riders inside it. */
type Notice = Announcement & { priority: number; area?: Position[] };

const announcements = defineRecords<Notice>({
  name: 'announcements',
  word: 'announcement',
  belongsTo: 'organization',
});

export const announcementsFamily: Family = {
  records: [announcements],
  routes: [
    route('GET announcements/active', (call) => {
      const latitude = call.query.number('latitude');
      const longitude = call.query.number('longitude');
      const today = localDate(call.world.clock.now, timezoneOf(call.world, call.organizationId));
      const isHere = (area: Position[]) =>
        latitude !== undefined && longitude !== undefined && isInside([longitude, latitude], area);

      const active = call
        .records(announcements)
        .all()
        .filter(({ startDate, endDate }) => (startDate ?? '') <= today && today <= (endDate ?? '9'))
        .filter(({ area }) => !area || isHere(area))
        .sort((a, b) => b.priority - a.priority);
      return { announcements: active };
    }),
  ],
  seed(world, size) {
    if (size === 'empty') return;
    const common = { openUrl: null, startDate: null, endDate: null };
    for (const city of cities) {
      const all = announcements(world).of(city);
      all.add({
        ...common,
        title: 'New fares from next month',
        details: 'A single ride will cost a little more. Passes keep their price.',
        icon: AnnouncementIcon.Bullhorn,
        color: '#1d5fa8',
        openUrl: 'https://help.example/fares',
        isAcknowledgementRequired: size !== 'calm',
        priority: 3,
      });
      all.add({
        ...common,
        title: 'Snow is expected tonight',
        details: 'Rides may take longer. Please wait where the vehicle can see you.',
        icon: AnnouncementIcon.Snowflake,
        color: '#3a7ca5',
        isAcknowledgementRequired: false,
        priority: 2,
      });
      all.add({
        ...common,
        title: 'Roadworks on campus',
        details: 'Pickups on campus are at the library until Friday.',
        icon: AnnouncementIcon.ExclamationTriangle,
        color: '#b4540a',
        isAcknowledgementRequired: false,
        priority: 1,
        area: streetsOf(city).ring(-12, -4, -9, 1),
      });
    }
  },
};

/*
 * Polls for announcements every two minutes while mounted and has the caller open those that must
 * be accepted. The button is drawn from the same store that the polls fill.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { AnnouncementStore } from '@/app/announcements/AnnouncementStore';
import { LocationStore } from '@/app/location/LocationStore';
import { Poller } from '@/app/Poller';
import { st } from '@/app/texts/st';
import { MINUTE, toMilliseconds } from '@/domain/time/units';
import { useEffectEvent } from '@/ui/state/useEffectEvent';
import { type Acknowledgement, AcknowledgementCaller } from './AcknowledgementCaller';
import { AnnouncementHelper } from './AnnouncementHelper';
import { AnnouncementHomeButton } from './AnnouncementHomeButton';

const POLL_MS = toMilliseconds(2 * MINUTE);

interface Props {
  handleNavigateListAnnouncements: () => void;
  handleNavigateAcknowledgeableAnnouncement: (acknowledgement: Acknowledgement) => void;
}

/** Keeps the announcements current while it shows, and leads to them. */
export const AnnouncementHomeView = observer(
  ({ handleNavigateListAnnouncements, handleNavigateAcknowledgeableAnnouncement }: Props) => {
    // Lets the effect, which runs once, reach the handler of the latest render.
    const openAcknowledgement = useEffectEvent(handleNavigateAcknowledgeableAnnouncement);

    useEffect(() => {
      const caller = new AcknowledgementCaller((acknowledgement) =>
        openAcknowledgement(acknowledgement),
      );
      const poller = new Poller(async () => {
        await AnnouncementStore.getAnnouncements(LocationStore.currentLocation);
        // Waits for the answer, as it searches the list in the store. If the request fails, this
        // round has no check.
        caller.check();
      });
      poller.start(POLL_MS, true);
      return () => {
        poller.stop();
        // Stopping the poller isn't enough: a request under way or a callback held by the modal
        // can still call check() after the unmount.
        caller.stop();
      };
    }, []);

    // With three announcements the title gives the count, while icon and colour are still those of
    // the first.
    const { length } = AnnouncementStore.announcements;
    const first = AnnouncementStore.getFirstAnnouncement();
    if (!first) return null;

    return (
      <AnnouncementHomeButton
        title={
          length > 1
            ? st.components.announcementButton.title({ announcementCount: length })
            : first.title
        }
        icon={AnnouncementHelper.getAnnouncementIcon(first.icon)}
        backgroundColor={first.color}
        onPress={handleNavigateListAnnouncements}
      />
    );
  },
);

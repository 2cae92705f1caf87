import { observer } from 'mobx-react-lite';
import { ApiStore } from '@/app/requests/ApiStore';
import { st } from '@/app/texts/st';
import { useAnnouncement } from '@/ui/state/useAnnouncement';
import { Pill } from './Pill';

/** Tells above a card that the platform can't be reached. */
export const NetworkErrorPill = observer(({ isLow }: { isLow?: boolean }) => {
  const isConnected = ApiStore.connected;
  useAnnouncement(!isConnected && st.errors.noConnection());

  return isConnected ? null : (
    <Pill
      backgroundColor="rgba(0, 0, 0, 0.5)"
      textColor="white"
      title={st.errors.noConnection()}
      icon="info-circle"
      isLow={isLow}
    />
  );
});

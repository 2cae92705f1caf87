import { observer } from 'mobx-react-lite';
import { st } from '@/app/texts/st';
import { withPassingTime } from '@/app/time/passingTime';
import { RequestStatus } from '@/domain/enumerations/RequestStatus';
import type { Request } from '@/domain/records/Request';
import { DateTime } from '@/domain/time/DateTime';
import { RequestPolylineStore } from '@/map/RequestPolylineStore';
import { Pill } from '@/ui/map-controls/Pill';
import { colors } from '@/ui/theme/colors';

/** From so many minutes on it is too early to speak of the vehicle. */
const TOO_EARLY = 30;

interface Props {
  request: Request | null;
  isLow?: boolean;
}

/** Says when the vehicle appears on the map. */
export const VehicleStatusPill = observer(({ request, isLow }: Props) => {
  const minutes = withPassingTime(() => countMinutesUntilVehicleShows(request));
  if (minutes < 1 || minutes >= TOO_EARLY) return null;

  return (
    <Pill
      backgroundColor={colors.darkGrayBlue}
      textColor={colors.white}
      isLow={isLow}
      title={st.helpers.mapMarkerHelpers.hiddenVehicle({ minutes })}
    />
  );
});

/** 0 when there is nothing to wait for. */
function countMinutesUntilVehicleShows(request: Request | null): number {
  if (!request?.scheduledPickupTs || request.status === RequestStatus.InProgress) return 0;
  const minutesUntilPickup = DateTime.unix(request.scheduledPickupTs).diff(DateTime(), 'minutes');
  return minutesUntilPickup - RequestPolylineStore.VEHICLE_DISPLAY_THRESHOLD_MINUTES;
}

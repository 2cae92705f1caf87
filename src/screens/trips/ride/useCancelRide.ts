import { AnalyticsHelper } from '@/app/analytics/AnalyticsHelper';
import type { CancelRideStatus } from '@/app/analytics/CancelRideStatus';
import { EventName } from '@/app/analytics/EventName';
import { HomePath } from '@/app/navigation/HomePath';
import { Pathname } from '@/app/navigation/Pathname';
import type { Request } from '@/domain/records/Request';
import { useNavigateToScreen } from '@/ui/navigation/useNavigateToScreen';

export type OpenRequestCancellation = (params: {
  requestId: string;
  serviceBrandPhotoUrl: string;
  /** Called as soon as the platform has cancelled the ride. */
  onSuccessCallback: () => void;
}) => void;

/** Asks the rider for a reason; once the ride is cancelled, home shows. */
export function useCancelRide(
  { id, serviceBrand }: Request,
  status: CancelRideStatus,
  openCancellation: OpenRequestCancellation,
): () => void {
  const navigateToScreen = useNavigateToScreen();

  return () => {
    AnalyticsHelper.track(EventName.CancelRide, { status });
    openCancellation({
      requestId: id,
      serviceBrandPhotoUrl: serviceBrand.photoUrl,
      onSuccessCallback: () => {
        // The rider may have gone on before the answer came.
        if (HomePath.current === Pathname.RequestActive) navigateToScreen(Pathname.Home);
      },
    });
  };
}

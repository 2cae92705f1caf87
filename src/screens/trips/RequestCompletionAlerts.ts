import { AnalyticsHelper } from '@/app/analytics/AnalyticsHelper';
import { EventName } from '@/app/analytics/EventName';
import { showFailure } from '@/app/errors/showFailure';
import { st } from '@/app/texts/st';
import { getTimezoneAbbreviation, toOrganizationTime } from '@/app/time/organizationTime';
import { RequestCancellationReason } from '@/domain/enumerations/RequestCancellationReason';
import { toMilliseconds } from '@/domain/time/units';

/** Tells the rider that a ride ended without taking place. Ride times are Unix seconds. */
export class RequestCompletionAlerts {
  /** For a ride that was gone as soon as the rider had booked it. */
  static showImmediateNDAAlert(onRead?: () => void): void {
    tell(
      texts.rideNoLongerAvailableTitle(),
      texts.rideNoLongerAvailableContent(),
      EventName.RideNoLongerAvailableAlert,
      onRead,
    );
  }

  static showNDAAlert(rideTs: number, onRead?: () => void): void {
    const rideTime = describeTime(rideTs);
    tell(texts.rideNDATitle(), texts.rideNDAContent({ rideTime }), EventName.RideNDAAlert, onRead);
  }

  static showCancelledAlert(
    rideTs: number,
    reason?: RequestCancellationReason,
    onRead?: () => void,
  ): void {
    const rideTime = describeTime(rideTs);
    const title = texts.rideCancelledTitle();
    if (reason === RequestCancellationReason.NoShow) {
      const message = texts.rideCancelledNoShowContent({ rideTime });
      tell(title, message, EventName.RideCancelledNoShowAlert, onRead);
    } else {
      tell(title, texts.rideCancelledContent({ rideTime }), EventName.RideCancelledAlert, onRead);
    }
  }
}

const texts = st.screens.request;

/** "today at 2:30 PM" on the organisation's clock; a plain date when it is more than a week away. */
function describeTime(ts: number): string {
  const time = toOrganizationTime(ts);
  const text = time.calendar();
  // Made to stand alone, it may begin with a capital. In a sentence only a weekday keeps that.
  const isWeekday = text.startsWith(time.format('dddd'));
  const day = isWeekday ? text : text.charAt(0).toLowerCase() + text.slice(1);
  return `${day} ${getTimezoneAbbreviation(toMilliseconds(ts))}`.trim();
}

function tell(title: string, message: string, event: EventName, onRead?: () => void): void {
  showFailure(title, message, onRead);
  AnalyticsHelper.track(event);
}

import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { AnalyticsHelper } from '@/app/analytics/AnalyticsHelper';
import { EventName } from '@/app/analytics/EventName';
import type { EstimateInput } from '@/app/booking/EstimateInput';
import { FeatureFlag } from '@/app/features/FeatureFlag';
import { ScreenName } from '@/app/navigation/ScreenName';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { st } from '@/app/texts/st';
import { formatTimeAccordingToOrg, getTimezones } from '@/app/time/organizationTime';
import { withPassingTime } from '@/app/time/passingTime';
import { getDateFormatted, getMonthDateFromString } from '@/app/time/timeTexts';
import { CardIconAction } from './CardIconAction';
import type { ControlProps } from './RideOptionsControls';

const texts = st.components.rideOptionsCardBody;

export const ScheduleControl = observer(
  ({ estimateStore, estimateInputStore, estimatesUserInput, isDisabled }: ControlProps) => {
    const navigation = useNavigation();
    // "Tomorrow" becomes "today" while the rider sleeps.
    const title = withPassingTime(() => getTimeTitle(estimatesUserInput));

    return (
      <CardIconAction
        testID="scheduleRequestIconAction"
        icon="clock"
        title={title}
        accessibilityLabel={texts.accessibilityLabelSchedule()}
        accessibilityHint={texts.accessibilityHintSchedule()}
        accessibilityValue={title}
        isDisabled={isDisabled}
        onPress={() => {
          AnalyticsHelper.track(EventName.RideOptionsEventTime);
          const params = { estimateInputStore, estimateStore };
          if (AuthenticatorHelper.hasFeatureFlag(FeatureFlag.RiderNewScheduleTripFlow)) {
            navigation.navigate(ScreenName.SelectTripTime, params);
          } else {
            navigation.navigate(ScreenName.ScheduleEstimate, params);
          }
        }}
      />
    );
  },
);

/** Day and time both go by the organisation's clock: the phone may be in another day already. */
export function getTimeTitle({ requestedDropoffTs, requestedPickupTs }: EstimateInput): string {
  const ts = requestedDropoffTs || requestedPickupTs;
  if (!ts) return texts.scheduleDefault();

  const day = getMonthDateFromString(getDateFormatted(ts, false, getTimezones().orgTimezone));
  const context = requestedDropoffTs ? 'arrive' : 'leave';
  return `${texts.leaveTime({ time: day, context })} ${formatTimeAccordingToOrg({ value: ts })}`;
}

import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { RequestHelper } from '@/app/rides/RequestHelper';
import { st } from '@/app/texts/st';
import { withPassingTime } from '@/app/time/passingTime';
import { RequestStatus } from '@/domain/enumerations/RequestStatus';
import type { Request } from '@/domain/records/Request';
import { NavigationScreenTitle } from '@/ui/navigation/NavigationScreenTitle';
import { colors } from '@/ui/theme/colors';

/** Answers "where is it?" in one line, which a screen reader says whenever it changes. */
export const RequestCardHeader = observer(({ request }: { request: Request }) => (
  <View style={styles.header}>
    <NavigationScreenTitle
      title={withPassingTime(() => TITLES[request.status]?.(request))}
      variant="upperCaseTitle"
      nopad
      isLive
    />
  </View>
));

const texts = st.components.requestCard;

const TITLES: Record<RequestStatus, ((request: Request) => string) | null> = {
  [RequestStatus.Processing]: null,
  [RequestStatus.NoDriversAvailable]: null,
  [RequestStatus.ServiceDisruption]: () => texts.connectingWithYourRide(),
  [RequestStatus.Accepted]: RequestHelper.getVehicleStatusText,
  [RequestStatus.Arriving]: RequestHelper.getVehicleStatusText,
  [RequestStatus.InProgress]: RequestHelper.getVehicleStatusText,
  [RequestStatus.Cancelled]: null,
  [RequestStatus.Completed]: () => texts.thanksForRiding(),
};

const styles = StyleSheet.create({
  header: {
    paddingHorizontal: 16,
    paddingBottom: 12,
    borderBottomWidth: 1,
    borderBottomColor: colors.borderGray,
  },
});

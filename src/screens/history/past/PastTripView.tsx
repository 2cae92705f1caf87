import { observer } from 'mobx-react-lite';
import type { ComponentProps } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { FeatureFlag } from '@/app/features/FeatureFlag';
import { RequestHelper } from '@/app/rides/RequestHelper';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import type { TipStoreClass } from '@/app/tips/TipStore';
import { RequestStatus } from '@/domain/enumerations/RequestStatus';
import type { Request } from '@/domain/records/Request';
import type { FareTarget } from '@/domain/rules/FareSemantics';
import { RequestTimeline } from '@/screens/booking/timeline/RequestTimeline';
import { Divider } from '@/ui/lists/Divider';
import { colors } from '@/ui/theme/colors';
import { TripEmissions } from '../insights/TripEmissions';
import { RequestBrand } from '../tripComponents/RequestBrand';
import { RequestStatusBar } from '../tripComponents/RequestStatusBar';
import { PartnerRide } from './PartnerRide';
import { PastTripText } from './PastTripText';

interface Props {
  request: Request;
  tipStore: TipStoreClass;
  handleNavigateEmissionDetails: ComponentProps<
    typeof TripEmissions
  >['handleNavigateEmissionDetails'];
  handleNavigateDiscountDetails: (fare: FareTarget) => void;
}

export const PastTripView = observer(
  ({ request, tipStore, handleNavigateEmissionDetails, handleNavigateDiscountDetails }: Props) => {
    const provider = RequestHelper.getLinkedOpenFleetProvider(request);

    const showsEmissions =
      request.status === RequestStatus.Completed &&
      AuthenticatorHelper.hasFeatureFlag(FeatureFlag.RequestInsights);

    return (
      <ScrollView style={styles.page}>
        <RequestStatusBar request={request} />
        <View style={styles.body}>
          <PastTripText
            showFare
            request={request}
            tipStore={tipStore}
            handleNavigateDiscountDetails={handleNavigateDiscountDetails}
          />
          <Divider space={16} />
          {showsEmissions && (
            <TripEmissions
              request={request}
              handleNavigateEmissionDetails={handleNavigateEmissionDetails}
            />
          )}
          <RequestBrand request={request} />
          <RequestTimeline request={request} containerStyle={styles.timeline} />
          {provider && <PartnerRide request={request} provider={provider} />}
        </View>
      </ScrollView>
    );
  },
);

const styles = StyleSheet.create({
  page: { backgroundColor: colors.gray4 },
  body: { padding: 16, backgroundColor: colors.white },
  timeline: { marginTop: 12, marginLeft: 8 },
});

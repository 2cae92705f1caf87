import { observer } from 'mobx-react-lite';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnalyticsHelper } from '@/app/analytics/AnalyticsHelper';
import { EventName } from '@/app/analytics/EventName';
import { RequestHelper } from '@/app/rides/RequestHelper';
import { tellCounts } from '@/app/rides/listCounts';
import { PRE_PICKUP_REQUEST_STATUSES } from '@/app/rides/requestStatuses';
import { ServiceStore } from '@/app/services/ServiceStore';
import { st } from '@/app/texts/st';
import type { Request } from '@/domain/records/Request';
import { Divider } from '@/ui/lists/Divider';
import { Text } from '@/ui/text/Text';
import { RequestCancelButton } from './RequestCancelButton';
import { RequestCardSection } from './RequestCardSection';
import { RequestPaymentInfo } from './RequestPaymentInfo';
import { TripTimeline } from './TripTimeline';

type Props = PropsWithChildren<{
  request: Request;
  handleNavigateRequestCancellation: () => void;
  handleNavigateRequestRiderOptions: () => void;
  handleNavigateRequestAccessibilityOptions: () => void;
  handleNavigateDiscountDetails: () => void;
}>;

/** All there is to know about the ride, below what riders need at a glance. */
export const RequestCardContent = observer(({ request, children, ...handlers }: Props) => {
  const { riders, accessibilityFeatures } = request;
  const canChange = PRE_PICKUP_REQUEST_STATUSES.includes(request.status);
  const service = ServiceStore.servicesMap.get(request.serviceId);

  const editRiders = () => {
    AnalyticsHelper.track(EventName.EditRidersWhileMatched);
    handlers.handleNavigateRequestRiderOptions();
  };
  const editAccessibility = () => {
    AnalyticsHelper.track(EventName.EditA11yWhileMatched);
    handlers.handleNavigateRequestAccessibilityOptions();
  };

  return (
    <View style={styles.content}>
      <Divider />
      <TripTimeline request={request} />
      <RequestCardSection
        label={texts.ridersInfo.ridersLabel()}
        edit={
          canChange
            ? {
                text: texts.ridersInfo.editLabel(),
                label: st.components.editRiders.title(),
                onPress: editRiders,
              }
            : undefined
        }
      >
        {riders && <Text>{tellCounts(riders, RequestHelper.riderTypeToString)}</Text>}
      </RequestCardSection>
      {!!service?.accessibilityFeatures?.length && (
        <RequestCardSection
          label={texts.accessibilityInfo.accessibilityLabel()}
          edit={
            canChange
              ? {
                  text: texts.accessibilityInfo.editLabel(),
                  label: st.components.editAccessibility.title(),
                  onPress: editAccessibility,
                }
              : undefined
          }
        >
          <Text>
            {accessibilityFeatures?.length
              ? tellCounts(accessibilityFeatures, RequestHelper.accessibilityTypeToString)
              : texts.accessibilityInfo.noRequirements()}
          </Text>
        </RequestCardSection>
      )}
      <RequestPaymentInfo
        request={request}
        handleNavigateDiscountDetails={handlers.handleNavigateDiscountDetails}
      />
      {children}
      {canChange && (
        <>
          <Divider />
          <RequestCancelButton
            handleNavigateRequestCancellation={handlers.handleNavigateRequestCancellation}
          />
        </>
      )}
    </View>
  );
});

const texts = st.components.requestCard;

const styles = StyleSheet.create({ content: { gap: 16, paddingHorizontal: 16 } });

import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FeatureFlag } from '@/app/features/FeatureFlag';
import { ReviewRating } from '@/app/reviews/ReviewRating';
import { ReviewStore } from '@/app/reviews/ReviewStore';
import { EmissionsDetailsHelper } from '@/app/rides/EmissionsDetailsHelper';
import { RequestInsightsStore } from '@/app/rides/RequestInsightsStore';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { st } from '@/app/texts/st';
import { formatTimeAccordingToOrg } from '@/app/time/organizationTime';
import type { Insights } from '@/domain/records/Insights';
import type { Request } from '@/domain/records/Request';
import { ThumbButton } from '@/ui/buttons/ThumbButton';
import { BaseCard } from '@/ui/lists/BaseCard';
import { TextButton } from '@/ui/lists/TextButton';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';
import { RequestCardHeader } from '../ride/RequestCardHeader';
import { WalkingDirections } from '../ride/WalkingDirections';
import { isLeftElsewhere } from './isLeftElsewhere';

export type OpenEmissionsDetails = (params: {
  travelDistance: number;
  requestInsights: Insights;
}) => void;

interface Props {
  request: Request;
  handleNavigateReview: (params: { title: string }) => void;
  handleNavigateEmissionsDetails: OpenEmissionsDetails;
}

export const LastCompletedRequestCard = observer(
  ({ request, handleNavigateReview, handleNavigateEmissionsDetails }: Props) => {
    const { bottom } = useSafeAreaInsets();

    return (
      <BaseCard containerStyle={styles.card}>
        <RequestCardHeader request={request} />
        <ScrollView contentContainerStyle={{ paddingBottom: Math.max(16, bottom) }}>
          {isLeftElsewhere(request) && (
            <View style={styles.underlined}>
              <WalkingDirections request={request} />
            </View>
          )}
          <Emissions
            request={request}
            handleNavigateEmissionsDetails={handleNavigateEmissionsDetails}
          />
          {request.shouldRiderReview && (
            <Rating request={request} handleNavigateReview={handleNavigateReview} />
          )}
        </ScrollView>
      </BaseCard>
    );
  },
);

const emissionsTexts = st.components.emissions;

const Emissions = observer(
  ({
    request,
    handleNavigateEmissionsDetails,
  }: Pick<Props, 'request' | 'handleNavigateEmissionsDetails'>) => {
    const requestInsights = RequestInsightsStore.getInsightsFromMap(request.id);
    if (
      !AuthenticatorHelper.hasFeatureFlag(FeatureFlag.RequestInsights) ||
      !EmissionsDetailsHelper.isEmissionsDataValid(requestInsights)
    ) {
      return null;
    }
    const savings = EmissionsDetailsHelper.getEmissionsSavingPercentage(requestInsights);
    const { travelDistance } = request;

    return (
      <View style={[styles.block, styles.underlined]}>
        <Text variant="smSecondary" fontBold upper accessibilityRole="header">
          {emissionsTexts.emissionsHeader()}
        </Text>
        <View style={styles.savings}>
          <Text flexShrink1>{emissionsTexts.emissionsSavings({ savings })}</Text>
          <TextButton
            text={emissionsTexts.learnMore()}
            textVariant="interactive"
            onPress={() => handleNavigateEmissionsDetails({ travelDistance, requestInsights })}
          />
        </View>
      </View>
    );
  },
);

const reviewTexts = st.screens.review;

const Rating = observer(
  ({ request, handleNavigateReview }: Pick<Props, 'request' | 'handleNavigateReview'>) => {
    const { scheduledPickupTs } = request;
    const address = request.requestedDropoffAddress || request.scheduledDropoffAddress;

    const handlePress = (thumbsUp: boolean) => {
      ReviewStore.setRating(thumbsUp ? ReviewRating.Positive : ReviewRating.Negative);
      const title = scheduledPickupTs ? formatDate(scheduledPickupTs, 'll') : reviewTexts.title();
      handleNavigateReview({ title });
    };

    return (
      <View style={styles.block}>
        <Text variant="header" textCenter>
          {reviewTexts.reviewTitle()}
        </Text>
        {!!address && !!scheduledPickupTs && (
          <Text variant="secondary" textCenter>
            {reviewTexts.rideDateAndAddress({ date: formatDate(scheduledPickupTs), address })}
          </Text>
        )}
        <View style={styles.thumbs}>
          <ThumbButton
            thumbsUp
            selected={ReviewStore.rating === ReviewRating.Positive}
            onPress={handlePress}
          />
          <ThumbButton
            thumbsUp={false}
            selected={ReviewStore.rating === ReviewRating.Negative}
            onPress={handlePress}
          />
        </View>
      </View>
    );
  },
);

const formatDate = (value: number, dateFormat?: string): string =>
  formatTimeAccordingToOrg({ value, showDate: true, dateFormat, showTime: false });

const RADIUS = 8;

const styles = StyleSheet.create({
  card: {
    flexShrink: 1,
    marginHorizontal: 0,
    marginBottom: 0,
    paddingTop: 16,
    borderRadius: 0,
    borderTopLeftRadius: RADIUS,
    borderTopRightRadius: RADIUS,
  },
  underlined: { borderBottomWidth: 1, borderBottomColor: colors.borderGray },
  block: { gap: 8, paddingHorizontal: 16, paddingTop: 16 },
  savings: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 16,
  },
  thumbs: { flexDirection: 'row', gap: 16, marginTop: 8 },
});

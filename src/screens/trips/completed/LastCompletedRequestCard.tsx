/*
 * Draws the card of a completed ride. Below the header, each part has its own condition: the
 * walking directions need a drop-off away from the destination, the emissions need a feature flag
 * and valid insights, and the question and the thumbs need a review that is still due. The middle
 * parts scroll, while the header and the thumbs stay in place. The card doesn't navigate by itself
 * but calls the two handlers it is given.
 */
import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FeatureFlag } from '@/app/features/FeatureFlag';
import { EmissionsDetailsHelper } from '@/app/rides/EmissionsDetailsHelper';
import { RequestInsightsStore } from '@/app/rides/RequestInsightsStore';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { st } from '@/app/texts/st';
import { formatDayAccordingToOrg } from '@/app/time/organizationTime';
import type { Insights } from '@/domain/records/Insights';
import type { Request } from '@/domain/records/Request';
import { BaseCard } from '@/ui/lists/BaseCard';
import { TextButton } from '@/ui/buttons/TextButton';
import { getButtonPadding } from '@/ui/map-controls/getButtonPadding';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';
import { RequestCardHeader } from '../ride/RequestCardHeader';
import { WalkingDirections } from '../ride/WalkingDirections';
import { isLeftElsewhere } from './isLeftElsewhere';
import { RideQuestion } from './RideQuestion';
import { RideThumbs } from './RideThumbs';

/**
 * Gets the ride's own distance together with the insights that passed the validity check in
 * Emissions.
 */
export type OpenEmissionsDetails = (params: {
  travelDistance: number;
  requestInsights: Insights;
}) => void;

interface Props {
  request: Request;
  /**
   * The card supplies only the title. Whoever draws it knows the ride and can add it.
   */
  handleNavigateReview: (params: { title: string }) => void;
  handleNavigateEmissionsDetails: OpenEmissionsDetails;
}

export const LastCompletedRequestCard = observer(
  ({ request, handleNavigateReview, handleNavigateEmissionsDetails }: Props) => {
    // The card reaches down to the edge of its holder without a margin, so the safe area's inset
    // goes into its padding.
    const { bottom } = useSafeAreaInsets();

    return (
      <BaseCard containerStyle={[styles.card, { paddingBottom: getButtonPadding({ bottom }) }]}>
        <RequestCardHeader request={request} />
        <ScrollView>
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
            <View style={styles.block}>
              <RideQuestion request={request} />
            </View>
          )}
        </ScrollView>
        {request.shouldRiderReview && (
          <Thumbs request={request} handleNavigateReview={handleNavigateReview} />
        )}
      </BaseCard>
    );
  },
);

const emissionsTexts = st.components.emissions;

/**
 * An observer of its own, so it tracks what it reads from the stores. When that changes, this part
 * can be redrawn without the card around it.
 */
const Emissions = observer(
  ({
    request,
    handleNavigateEmissionsDetails,
  }: Pick<Props, 'request' | 'handleNavigateEmissionsDetails'>) => {
    const requestInsights = RequestInsightsStore.getInsightsFromMap(request.id);
    // The flag is looked at first: when it is off, the insights are not examined. Everything
    // below, from the percentage to the details link, relies on both checks having passed.
    if (
      !AuthenticatorHelper.hasFeatureFlag(FeatureFlag.RequestInsights) ||
      !EmissionsDetailsHelper.isEmissionsDataValid(requestInsights)
    ) {
      return null;
    }
    const savings = EmissionsDetailsHelper.getEmissionsSavingPercentage(requestInsights);
    // The distance comes from the ride and not from its insights, and the details need both.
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

/** Either leads on to the review. They stay in sight, however much stands above them. */
const Thumbs = ({
  request,
  handleNavigateReview,
}: Pick<Props, 'request' | 'handleNavigateReview'>) => {
  // The review is titled with the day of the scheduled pickup on the organisation's clock, in a
  // short form such as "Mar 12, 2026". A ride without that time, where the value is null, gets the
  // general title.
  const { scheduledPickupTs } = request;
  const title = scheduledPickupTs
    ? formatDayAccordingToOrg(scheduledPickupTs, 'll')
    : st.screens.review.title();

  // Which thumb was pressed is not passed on here. The handler learns only that a rating was
  // given, and the title.
  return (
    <View style={styles.block}>
      <RideThumbs onRated={() => handleNavigateReview({ title })} />
    </View>
  );
};

/**
 * Only the upper corners are rounded, because the card sits on the bottom edge.
 */
const RADIUS = 8;

/**
 * flexShrink lets the card give way when its holder limits the height. The list in the middle then
 * scrolls, and the thumbs are not pushed out of sight.
 */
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
});

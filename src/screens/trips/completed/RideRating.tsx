import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { ReviewRating } from '@/app/reviews/ReviewRating';
import { ReviewStore } from '@/app/reviews/ReviewStore';
import { st } from '@/app/texts/st';
import { formatTimeAccordingToOrg } from '@/app/time/organizationTime';
import type { Request } from '@/domain/records/Request';
import { ThumbButton } from '@/ui/buttons/ThumbButton';
import { Text } from '@/ui/text/Text';

const texts = st.screens.review;

interface Props {
  request: Request;
  /** Pales the thumb that isn't chosen. */
  disabledStyle?: boolean;
  /** Called once the thumb counts. */
  onRated?: () => void;
}

/** Asks for a thumb up or down, which begins the review of a ride. */
export const RideRating = observer(({ request, disabledStyle, onRated }: Props) => {
  const { scheduledPickupTs } = request;
  const address = request.requestedDropoffAddress || request.scheduledDropoffAddress;

  return (
    <View style={styles.block}>
      <Text variant="header" textCenter>
        {texts.reviewTitle()}
      </Text>
      {!!address && !!scheduledPickupTs && (
        <Text variant="secondary" textCenter>
          {texts.rideDateAndAddress({ date: formatDate(scheduledPickupTs), address })}
        </Text>
      )}
      <View style={styles.thumbs}>
        {[ReviewRating.Positive, ReviewRating.Negative].map((rating) => (
          <ThumbButton
            key={rating}
            thumbsUp={rating === ReviewRating.Positive}
            selected={rating === ReviewStore.rating}
            disabledStyle={disabledStyle}
            onPress={() => {
              ReviewStore.setRating(rating);
              onRated?.();
            }}
          />
        ))}
      </View>
    </View>
  );
});

const formatDate = (value: number): string =>
  formatTimeAccordingToOrg({ value, showDate: true, showTime: false });

const styles = StyleSheet.create({
  block: { gap: 8 },
  thumbs: { flexDirection: 'row', gap: 16, marginTop: 8 },
});

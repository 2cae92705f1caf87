import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { ReviewRating } from '@/app/reviews/ReviewRating';
import { ReviewStore } from '@/app/reviews/ReviewStore';
import { ThumbButton } from '@/ui/buttons/ThumbButton';

interface Props {
  /** Pales the thumb that isn't chosen. */
  disabledStyle?: boolean;
  /** Called once the thumb counts. */
  onRated?: () => void;
}

/** Up or down, which begins the review of a ride. */
export const RideThumbs = observer(({ disabledStyle, onRated }: Props) => (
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
));

const styles = StyleSheet.create({ thumbs: { flexDirection: 'row', gap: 16 } });

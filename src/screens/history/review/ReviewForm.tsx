import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AlertHelper } from '@/app/alerts/AlertHelper';
import { captureError } from '@/app/errors/captureError';
import { ReviewRating } from '@/app/reviews/ReviewRating';
import { ReviewStore } from '@/app/reviews/ReviewStore';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { st } from '@/app/texts/st';
import { formatTimeAccordingToOrg } from '@/app/time/organizationTime';
import { TipHelper } from '@/app/tips/TipHelper';
import { AlertButtonStyle } from '@/domain/enumerations/AlertButtonStyle';
import type { Request } from '@/domain/records/Request';
import { delay } from '@/domain/time/delay';
import { ButtonWrapper } from '@/ui/buttons/ButtonWrapper';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { ThumbButton } from '@/ui/buttons/ThumbButton';
import { showConfirmation } from '@/ui/confirmation/showConfirmation';
import { CommentInput } from '@/ui/fields/CommentInput';
import { KeyboardSafeScrollView } from '@/ui/guards/KeyboardSafeScrollView';
import { Text } from '@/ui/text/Text';
import { ReviewHelper } from './ReviewHelper';
import { ReviewTags } from './ReviewTags';
import { TipProgressBar } from './TipProgressBar';

const texts = st.screens.review;
const CLOSING_MS = 2500;

interface Props {
  request: Request;
  handleDismiss: () => void;
  handleNavigateAddTip: (title: string) => void;
  onFailure: () => void;
}

export const ReviewForm = observer(
  ({ request, handleDismiss, handleNavigateAddTip, onFailure }: Props) => {
    const [isTipNext, setTipNext] = useState(false);
    const [isSending, setSending] = useState(false);
    const { rating, comment } = ReviewStore;

    useEffect(() => {
      void TipHelper.isTipPolicyValid(request).then(setTipNext);
    }, [request]);

    const handlePostReviewProcess = async () => {
      if (isTipNext) {
        handleNavigateAddTip(TipHelper.getTipScreenTitle(request, false));
        return;
      }
      void showConfirmation({ text: texts.thankYouMessage() });
      await delay(CLOSING_MS);
      handleDismiss();
    };

    const handlePressConfirm = async () => {
      if (!rating) {
        const button = { text: st.common.buttonConfirm(), style: AlertButtonStyle.Cancel };
        AlertHelper.alert(texts.alertTitle(), texts.alertContent(), [button], {
          cancelable: false,
        });
        return;
      }

      setSending(true);
      try {
        await ReviewStore.submitReview(request);
        await handlePostReviewProcess();
      } catch (error) {
        captureError(error);
        onFailure();
      } finally {
        setSending(false);
      }
    };

    const organization = AuthenticatorHelper.organization?.name ?? '';
    const commentPlaceholder = texts.reviewPlaceholder({ organization });
    return (
      <View style={styles.screen}>
        <KeyboardSafeScrollView scrollViewProps={{ contentContainerStyle: styles.content }}>
          <View style={styles.heading}>
            <Text variant="header" textCenter>
              {texts.reviewTitle()}
            </Text>
            <RideDateAndAddress request={request} />
          </View>
          <View style={styles.thumbs}>
            {[ReviewRating.Positive, ReviewRating.Negative].map((each) => (
              <ThumbButton
                key={each}
                thumbsUp={each === ReviewRating.Positive}
                selected={each === rating}
                disabledStyle
                onPress={() => ReviewStore.setRating(each)}
              />
            ))}
          </View>
          <Text textCenter aria-live="polite">
            {ReviewHelper.getReviewDescription(rating)}
          </Text>
          <ReviewTags />
          <CommentInput
            label={commentPlaceholder}
            placeholder={commentPlaceholder}
            value={comment ?? ''}
            onChangeText={ReviewStore.setComment}
            lines={5}
            testID="review-text-input"
          />
        </KeyboardSafeScrollView>
        <ButtonWrapper>
          {isTipNext && <TipProgressBar firstStep />}
          <PrimaryButton
            title={texts.sendFeedback()}
            onPress={handlePressConfirm}
            loading={isSending}
          />
        </ButtonWrapper>
      </View>
    );
  },
);

const RideDateAndAddress = ({ request }: Pick<Props, 'request'>) => {
  const { requestedDropoffAddress, scheduledDropoffAddress, scheduledPickupTs } = request;
  const address = requestedDropoffAddress || scheduledDropoffAddress;
  if (!address || !scheduledPickupTs) return null;

  const date = formatTimeAccordingToOrg({
    value: scheduledPickupTs,
    showDate: true,
    showTime: false,
  });
  return (
    <Text variant="secondary" textCenter>
      {texts.rideDateAndAddress({ date, address })}
    </Text>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { flexGrow: 1, gap: 16, padding: 16 },
  heading: { gap: 4 },
  thumbs: { flexDirection: 'row', gap: 16 },
});

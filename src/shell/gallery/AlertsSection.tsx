/*
 * Offers a button for each kind of alert: a short one, one with a long message and a question with
 * two answers.
 */
import { View } from 'react-native';
import { AlertHelper } from '@/app/alerts/AlertHelper';
import { AlertButtonStyle } from '@/domain/enumerations/AlertButtonStyle';
import { SecondaryButton } from '@/ui/buttons/SecondaryButton';

/**
 * The long story is 28 characters repeated 20 times, 560 in all, to show how a dialog copes with
 * it. Only the question is cancelable.
 */
export const AlertsSection = () => (
  <View style={{ gap: 16 }}>
    <SecondaryButton
      title="Tell something"
      onPress={() => AlertHelper.alert('Payment Error', 'Your card was declined.')}
    />
    <SecondaryButton
      title="Tell a long story"
      onPress={() => AlertHelper.alert('Ride cancelled', 'No vehicle could reach you. '.repeat(20))}
    />
    <SecondaryButton
      title="Ask something"
      onPress={() =>
        AlertHelper.alert(
          'Leave the group?',
          'You will no longer see its stops.',
          [
            { text: 'Cancel', style: AlertButtonStyle.Cancel },
            { text: 'Leave', style: AlertButtonStyle.Destructive },
          ],
          { cancelable: true },
        )
      }
    />
  </View>
);

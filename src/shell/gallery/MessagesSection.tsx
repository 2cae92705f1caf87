/*
 * Collects the ways of telling the user something: alerts, confirmations, a form's error summary,
 * retry and loading states, and pills and bars meant to lie over a map. The alerts and
 * confirmations open on a press through AlertHelper and showConfirmation, which are called
 * directly and need no state here. The only state is the loading flag of the retry button; the
 * remaining samples are drawn from constants.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { AlertHelper } from '@/app/alerts/AlertHelper';
import { delay } from '@/domain/time/delay';
import { AlertButtonStyle } from '@/domain/enumerations/AlertButtonStyle';
import { InfoBar } from '@/screens/home/bars/InfoBar';
import { RetryButton } from '@/ui/buttons/RetryButton';
import { SecondaryButton } from '@/ui/buttons/SecondaryButton';
import { showConfirmation } from '@/ui/confirmation/showConfirmation';
import { Animation } from '@/ui/animations/Animation';
import { ErrorSummary } from '@/ui/fields/ErrorSummary';
import { Pill } from '@/ui/map-controls/Pill';
import { PillArea } from '@/ui/map-controls/PillArea';
import { LoadingShimmer } from '@/ui/state/LoadingShimmer';
import { lightColors } from '@/ui/theme/lightColors';
import { WebColors } from '@/ui/theme/WebColors';
import { Samples } from './Samples';

/**
 * The keys tie each label to its message in ERRORS, so a field renamed here must be renamed there
 * too. A Map iterates in insertion order, which puts the last name before the phone number.
 */
const FIELDS = new Map([
  ['name', { label: 'Last name' }],
  ['phone', { label: 'Phone number' }],
]);
/**
 * Both fields have a message, so the summary is shown with more than one entry.
 */
const ERRORS = { name: 'Enter your last name.', phone: 'Enter your whole number.' };

export const MessagesSection = () => {
  const [isLoading, setLoading] = useState(false);
  // Imitates a request without loading anything: the button gets isLoading for 2000 ms and then
  // returns to its first state, ready for another try.
  const retry = async () => {
    setLoading(true);
    // Without the await, both updates would run in the same go and the loading state would not be
    // seen.
    await delay(2000);
    setLoading(false);
  };

  // The long alert repeats a sentence of 28 characters, space included, 20 times; its 560
  // characters show how the alert copes with much text. The buttons of the question carry no
  // onPress, so neither answer starts anything in this section. The two info bars differ in more
  // than the disabled flag: the second also has no icon, which shows the text standing alone.
  return (
    <>
      <Samples title="Alerts">
        <SecondaryButton
          title="Tell something"
          onPress={() => AlertHelper.alert('Payment Error', 'Your card was declined.')}
        />
        <SecondaryButton
          title="Tell a long story"
          onPress={() =>
            AlertHelper.alert('Ride cancelled', 'No vehicle could reach you. '.repeat(20))
          }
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
      </Samples>
      <Samples title="Success">
        <SecondaryButton
          title="Confirm"
          onPress={() => showConfirmation({ text: 'Profile saved' })}
        />
        <SecondaryButton
          title="Confirm a scheduled trip"
          onPress={() =>
            showConfirmation({
              text: 'Your trip to Cedar Street Station is booked',
              animation: Animation.scheduledConfirmation,
            })
          }
        />
        <SecondaryButton
          title="Confirm on half the window"
          onPress={() => showConfirmation({ text: 'Tip sent', viewMode: 'half' })}
        />
      </Samples>
      <Samples title="What is wrong with a form">
        <ErrorSummary fields={FIELDS} errors={ERRORS} />
      </Samples>
      <Samples title="What couldn’t be loaded, and what is on its way">
        <View>
          <RetryButton onRetryPress={retry} isLoading={isLoading} />
        </View>
        <LoadingShimmer />
      </Samples>
      <Samples title="Over the map">
        <PillArea>
          <Pill
            backgroundColor="rgba(0, 0, 0, 0.5)"
            textColor="white"
            title="No connection"
            icon="info-circle"
          />
        </PillArea>
        <PillArea>
          <Pill
            backgroundColor={WebColors.negativePrimary}
            textColor="white"
            title="Pickup"
            subtitle="8 min walk"
            subtitleBackgroundColor="white"
            subtitleTextColor={lightColors.textPrimary}
          />
        </PillArea>
        <InfoBar
          color={lightColors.interactivePrimary}
          icon="bus"
          text="Driver arrives in 3 min"
          onPress={() => {}}
        />
        <InfoBar
          color={lightColors.interactivePrimary}
          text="Driver arrives in 3 min"
          disabled
          onPress={() => {}}
        />
      </Samples>
    </>
  );
};

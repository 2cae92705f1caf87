import { useState } from 'react';
import { View } from 'react-native';
import { Animation } from '@/ui/animations/Animation';
import { Animations } from '@/ui/animations/Animations';
import { LottieAnimation } from '@/ui/animations/LottieAnimation';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { SecondaryButton } from '@/ui/buttons/SecondaryButton';
import { showConfirmation } from '@/ui/confirmation/showConfirmation';

export const AnimationsSection = () => {
  const [direction, setDirection] = useState<1 | -1>();

  return (
    <View style={{ gap: 16 }}>
      <PrimaryButton title="Confirm" onPress={() => showConfirmation({ text: 'Profile saved' })} />
      <PrimaryButton
        title="Confirm a scheduled trip"
        onPress={() =>
          showConfirmation({
            text: 'Your trip to Cedar Street Station is booked',
            animation: Animation.scheduledConfirmation,
          })
        }
      />
      <PrimaryButton
        title="Confirm on half the window"
        onPress={() => showConfirmation({ text: 'Tip sent', viewMode: 'half' })}
      />
      <SecondaryButton
        title="Turn the time"
        onPress={() => setDirection(direction === 1 ? -1 : 1)}
      />
      <LottieAnimation
        source={Animations.timeBus}
        autoPlay={false}
        loop={false}
        direction={direction}
      />
      <LottieAnimation source={Animations.missedBus} autoPlay loop />
    </View>
  );
};

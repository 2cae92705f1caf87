/*
 * Shows an animation that is driven by a button beside one that plays by itself in a loop.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Animations } from '@/ui/animations/Animations';
import { LottieAnimation } from '@/ui/animations/LottieAnimation';
import { SecondaryButton } from '@/ui/buttons/SecondaryButton';

export const AnimationsSection = () => {
  // Undefined until the first press, so neither way is set yet. The presses then give 1, -1, 1 and
  // so on.
  const [direction, setDirection] = useState<1 | -1>();

  return (
    <View style={{ gap: 16 }}>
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

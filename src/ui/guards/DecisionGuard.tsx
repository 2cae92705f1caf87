import { NavigationContext } from '@react-navigation/native';
import { type PropsWithChildren, useContext, useEffect, useState } from 'react';
import { View } from 'react-native';
import { SECOND_TAP_MS } from '@/app/SECOND_TAP_MS';
import { openAlert } from '@/device/openAlert';

/**
 * Around a button that spends, agrees, removes or ends. It may lie where the button lay that opened its
 * screen, or that closed a screen or an alert above, and many people tap twice: it takes no touch until a
 * second tap would have come.
 */
export const DecisionGuard = ({ children }: PropsWithChildren) => {
  const navigation = useContext(NavigationContext);
  const [isOpen, setIsOpen] = useState(false);

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const wait = () => {
      clearTimeout(timer);
      setIsOpen(false);
      timer = setTimeout(() => setIsOpen(true), SECOND_TAP_MS);
    };
    wait();
    const stopListening = [navigation?.addListener('focus', wait), openAlert.onAnswered(wait)];
    return () => {
      clearTimeout(timer);
      stopListening.forEach((stop) => stop?.());
    };
  }, [navigation]);

  return (
    <View
      // Android would else build the button anew each time, and a screen reader would lose its place.
      collapsable={false}
      // With "auto", a browser would let it take touches while the frame of its screen takes none.
      pointerEvents={isOpen ? undefined : 'none'}
      style={{ width: '100%' }}
    >
      {children}
    </View>
  );
};

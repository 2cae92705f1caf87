import { type ComponentProps, useEffect, useState } from 'react';
import { View } from 'react-native';
import { PrimaryButton } from './PrimaryButton';

/** How soon a second tap comes from a hand that taps twice. */
const SECOND_TAP_MS = 600;

/**
 * The main action of a screen or sheet, where it spends money or a ticket. It lies where the button lay
 * that led to it, and many people tap twice: it takes no touch until a second tap would have come.
 */
export const DecisiveButton = (props: ComponentProps<typeof PrimaryButton>) => {
  const [isOpen, setIsOpen] = useState(false);

  useEffect(() => {
    const timer = setTimeout(() => setIsOpen(true), SECOND_TAP_MS);
    return () => clearTimeout(timer);
  }, []);

  return (
    <View pointerEvents={isOpen ? 'auto' : 'none'}>
      <PrimaryButton {...props} />
    </View>
  );
};

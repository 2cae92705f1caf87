import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

const MARGIN = 16;

/** Holds the button at the bottom of a card, above the phone's own bar. */
export const EstimateCardButtonWrapper = ({ children }: PropsWithChildren) => {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={{ marginHorizontal: MARGIN, marginBottom: Math.max(MARGIN, bottom) }}>
      {children}
    </View>
  );
};

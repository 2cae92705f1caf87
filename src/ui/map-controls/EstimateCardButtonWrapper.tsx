import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getButtonPadding } from './getButtonPadding';

/** Holds the button at the bottom of a card, above the phone's own bar. */
export const EstimateCardButtonWrapper = ({ children }: PropsWithChildren) => (
  <View style={{ marginHorizontal: 16, marginBottom: getButtonPadding(useSafeAreaInsets()) }}>
    {children}
  </View>
);

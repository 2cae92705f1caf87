import { Text } from 'react-native';

/** A text that takes `adjustsFontSizeToFit` and `minimumFontScale`. */
export const FittingText = Text;

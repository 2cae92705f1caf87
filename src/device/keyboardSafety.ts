/** The keyboard lies over the app's window: the scroll view keeps the field in use above it. */
export {
  KeyboardAwareScrollView,
  type KeyboardAwareScrollViewRef,
  KeyboardProvider,
} from 'react-native-keyboard-controller';

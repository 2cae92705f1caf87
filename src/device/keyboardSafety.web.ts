import { Fragment } from 'react';

/** A browser keeps the field in use in sight by itself. */
export { ScrollView as KeyboardAwareScrollView } from 'react-native';
export const KeyboardProvider = Fragment;

import type { ImageSourcePropType } from 'react-native';

/** One page of the rider's guide. */
export interface OnboardingStep {
  id: string;
  title: string;
  text: string;
  altText: string;
  source?: ImageSourcePropType;
}

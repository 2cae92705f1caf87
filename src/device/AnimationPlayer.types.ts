import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** A vector animation in the Lottie format. */
export interface AnimationDocument {
  /** The format's version, a text such as "5.7.0". */
  v: string;
  /** Frames each second. */
  fr: number;
  /** First frame, and the one after the last. */
  ip: number;
  op: number;
  w: number;
  h: number;
  assets: object[];
  layers: object[];
}

export interface AnimationPlayerHandle {
  /** Plays from one frame to another, backwards when the second is the lower one. */
  play(from: number, to: number): void;
}

export interface AnimationPlayerProps {
  ref?: Ref<AnimationPlayerHandle>;
  source: AnimationDocument;
  autoPlay?: boolean;
  loop?: boolean;
  style?: StyleProp<ViewStyle>;
}

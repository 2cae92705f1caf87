import LottieView from 'lottie-react-native';
import { useImperativeHandle, useRef } from 'react';
import type { AnimationPlayerProps } from './AnimationPlayer.types';

export const AnimationPlayer = ({ ref, ...props }: AnimationPlayerProps) => {
  const view = useRef<LottieView>(null);
  useImperativeHandle(ref, () => ({ play: (from, to) => view.current?.play(from, to) }), []);

  return <LottieView ref={view} {...props} />;
};

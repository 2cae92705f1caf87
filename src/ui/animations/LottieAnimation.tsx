import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import { AnimationPlayer } from '@/device/AnimationPlayer';
import type { AnimationDocument, AnimationPlayerHandle } from '@/device/AnimationPlayer.types';

interface Props {
  source: AnimationDocument;
  autoPlay: boolean;
  loop: boolean;
  /** 1 plays forwards, -1 backwards, each time it changes. */
  direction?: 1 | -1;
}

/** A vector animation as wide as its container. It says nothing to a screen reader. */
export const LottieAnimation = ({ source, autoPlay, loop, direction }: Props) => {
  const player = useRef<AnimationPlayerHandle>(null);
  const lastFrame = source.op;

  useEffect(() => {
    if (direction === 1) player.current?.play(0, lastFrame);
    if (direction === -1) player.current?.play(lastFrame, 0);
  }, [direction, lastFrame]);

  return (
    <View aria-hidden style={{ width: '100%', aspectRatio: 16 / 9 }}>
      <AnimationPlayer
        ref={player}
        source={source}
        autoPlay={autoPlay}
        loop={loop}
        style={{ width: '100%', height: '100%' }}
      />
    </View>
  );
};

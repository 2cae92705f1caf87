import lottie, { type AnimationItem } from 'lottie-web/build/player/lottie_light';
import { useEffect, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import type { AnimationPlayerProps } from './AnimationPlayer.types';

export const AnimationPlayer = ({
  ref,
  source,
  autoPlay = false,
  loop = false,
  style,
}: AnimationPlayerProps) => {
  const box = useRef<View>(null);
  const animation = useRef<AnimationItem | null>(null);

  useImperativeHandle(
    ref,
    () => ({ play: (from, to) => animation.current?.playSegments([from, to], true) }),
    [],
  );

  // Before the effects of the components around it, which may start playing at once.
  useEffect(() => {
    const item = lottie.loadAnimation({
      container: box.current as unknown as HTMLElement,
      renderer: 'svg',
      loop,
      autoplay: autoPlay,
      // The player writes into its document.
      animationData: structuredClone(source),
    });
    animation.current = item;
    return () => item.destroy();
  }, [source, autoPlay, loop]);

  return <View ref={box} style={style} />;
};

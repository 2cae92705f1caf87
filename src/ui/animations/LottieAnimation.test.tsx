import { render } from '@testing-library/react-native';
import type { AnimationPlayerProps } from '@/device/AnimationPlayer.types';
import { Animations } from './Animations';
import { LottieAnimation } from './LottieAnimation';

const mockPlay = jest.fn();
jest.mock('@/device/AnimationPlayer', () => {
  const { useImperativeHandle } = jest.requireActual<typeof import('react')>('react');
  return {
    AnimationPlayer: ({ ref }: AnimationPlayerProps) => {
      useImperativeHandle(ref, () => ({ play: mockPlay }), []);
      return null;
    },
  };
});

test('an animation plays once each time its direction changes', () => {
  const draw = (direction?: 1 | -1) => (
    <LottieAnimation
      source={Animations.timeBus}
      autoPlay={false}
      loop={false}
      direction={direction}
    />
  );
  const { rerender } = render(draw());
  expect(mockPlay).not.toHaveBeenCalled();

  for (const direction of [1, 1, -1] as const) rerender(draw(direction));
  expect(mockPlay.mock.calls).toEqual([
    [0, 91],
    [91, 0],
  ]);
});

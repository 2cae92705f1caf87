/*
 * Draws an observer three times to show that its effect runs for its own reason alone, yet reads
 * the newest properties.
 */
import { render } from '@testing-library/react-native';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { useEffectEvent } from './useEffectEvent';

test('an effect of an observer sees the newest properties', async () => {
  const seen: string[] = [];
  const Watcher = observer(({ place, visit }: { place: string; visit: number }) => {
    const note = useEffectEvent(() => seen.push(place));
    useEffect(() => void note(), [visit]);
    return null;
  });

  const { rerender } = await render(<Watcher place="stop" visit={1} />);
  // `visit` is still 1, so the effect rests and 'station' is never noted; the next drawing wakes
  // it.
  await rerender(<Watcher place="station" visit={1} />);
  await rerender(<Watcher place="harbour" visit={2} />);
  expect(seen).toEqual(['stop', 'harbour']);
});

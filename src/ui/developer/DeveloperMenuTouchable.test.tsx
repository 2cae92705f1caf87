import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { DeveloperMenuTouchable } from './DeveloperMenuTouchable';

const quick = (taps: number, gap = 250) => Array.from({ length: taps }, () => gap);

test.each([
  { name: 'eleven quick taps', gaps: quick(11), opened: 0 },
  { name: 'twelve', gaps: quick(12, 300), opened: 1 },
  { name: 'thirteen', gaps: quick(13), opened: 2 },
  { name: 'a pause before the seventh', gaps: [...quick(6), 301, ...quick(10)], opened: 0 },
  { name: 'twelve after the pause', gaps: [...quick(6), 301, ...quick(11)], opened: 1 },
  { name: 'a slow tap after the menu was open', gaps: [...quick(12), 5000], opened: 1 },
])('$name: opened $opened times', async ({ gaps, opened }) => {
  const open = jest.fn();
  let now = 1_700_000_000_000;
  jest.spyOn(Date, 'now').mockImplementation(() => now);
  await render(
    <DeveloperMenuTouchable handleNavigateDeveloperMenu={open}>
      <Text>Logo</Text>
    </DeveloperMenuTouchable>,
  );

  for (const gap of gaps) {
    now += gap;
    await fireEvent.press(screen.getByText('Logo'));
  }
  expect(open).toHaveBeenCalledTimes(opened);
});

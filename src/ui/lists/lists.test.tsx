import { fireEvent, render, screen } from '@testing-library/react-native';
import { textScale } from '@/device/textScale';
import { IconCircle } from './IconCircle';
import { ListViewItem } from './ListViewItem';
import { TextButton } from '@/ui/buttons/TextButton';

test.each([
  { size: undefined, scaleWithFont: true, diameter: 36 },
  { size: 48, scaleWithFont: false, diameter: 48 },
  { size: 48, scaleWithFont: true, diameter: 72 },
])(
  'at text size 1.5 a badge of $size is $diameter across (grows with texts: $scaleWithFont)',
  ({ diameter, ...props }) => {
    jest.spyOn(textScale, 'useTextScale').mockReturnValue(1.5);
    render(<IconCircle icon="heart" backgroundColor="red" {...props} />);
    expect(screen.getByTestId('iconCircle-heart')).toHaveStyle({ width: diameter });
  },
);

test.each([
  { loading: false, selected: true, presses: 1, spinners: 0 },
  { loading: true, selected: false, presses: 0, spinners: 0 },
  { loading: true, selected: true, presses: 0, spinners: 1 },
])('a row, loading $loading and selected $selected', ({ presses, spinners, ...props }) => {
  const onPress = jest.fn();
  render(<ListViewItem data={{ id: 'a', title: 'Home', onPress }} {...props} />);
  fireEvent.press(screen.getByRole('button', { name: 'Home' }));
  expect(onPress).toHaveBeenCalledTimes(presses);
  expect(screen.queryAllByTestId('loading')).toHaveLength(spinners);
});

test('a text button is a link unless told otherwise', () => {
  render(<TextButton text="Resend" />);
  expect(screen.getByRole('link', { name: 'Resend' })).toBeTruthy();
  render(<TextButton text="Resend" role="button" accessibilityLabel="Resend the code" />);
  expect(screen.getByRole('button', { name: 'Resend the code' })).toBeTruthy();
});

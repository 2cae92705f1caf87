import { fireEvent, render, screen } from '@testing-library/react-native';
import { PrimaryButton } from './PrimaryButton';

test.each([
  { title: 'Confirm', width: 296, scale: 2 },
  { title: 'Confirm pickup location', width: 296, scale: 2 },
  { title: 'Barrierefreiheitsangaben', width: 296, scale: 1.3 },
  // Such a text breaks anywhere.
  { title: '乗車場所と降車場所を確認する', width: 120, scale: 2 },
  { title: 'Confirm', width: 60, scale: 1 },
])('"$title" in $width points grows $scale times at most', ({ title, width, scale }) => {
  render(<PrimaryButton title={title} />);
  const text = screen.getByText(title);
  fireEvent(text, 'layout', { nativeEvent: { layout: { width: width + 32 } } });
  expect(screen.getByText(title).props.maxFontSizeMultiplier).toBeCloseTo(scale, 1);
});

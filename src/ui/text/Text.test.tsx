/*
 * Draws `Text` and looks at the style and the role that come out of its properties. A row of the
 * table names only the part of the style it is about, as `toMatchObject` lets the rest be.
 */
import type { ComponentProps } from 'react';
import { render, screen } from '@testing-library/react-native';
import { StyleSheet, type TextStyle } from 'react-native';
import { Text } from './Text';

/**
 * Flattening merges the list of styles so that the later entry wins, which is what the order in
 * `Text` relies on.
 */
const styleOf = (text: string): TextStyle => StyleSheet.flatten(screen.getByText(text).props.style);

test.each<[string, ComponentProps<typeof Text>, TextStyle]>([
  ['a plain text', {}, { fontSize: 16, lineHeight: 20, color: '#1c2136' }],
  ['a token wins over the variant', { variant: 'header', s24: true }, { fontSize: 24 }],
  ['the later token wins', { s14: true, s16: true }, { fontSize: 16 }],
  ['and the other way round', { s16: true, s14: true }, { fontSize: 14 }],
  ['a token that is off adds nothing', { s14: false }, { fontSize: 16 }],
  [
    'a colour role leaves size and weight',
    { variant: 'title', color: 'textSecondary' },
    { color: '#63709c', fontSize: 24, fontWeight: '700' },
  ],
  [
    'the style wins over all',
    { color: 'textSecondary', mt16: true, style: { color: 'red', marginTop: 1 } },
    { color: 'red', marginTop: 1 },
  ],
])('%s', (_, props, style) => {
  render(<Text {...props}>x</Text>);
  expect(styleOf('x')).toMatchObject(style);
});

// `getByRole` throws when two elements match, so this also shows that the caller's 'alert' has
// replaced the role of the variant.
test('headings are announced as such unless the caller knows better', () => {
  render(
    <>
      <Text variant="header">Your ride</Text>
      <Text variant="header" accessibilityRole="alert">
        No ride
      </Text>
    </>,
  );
  expect(screen.getByRole('header')).toHaveTextContent('Your ride');
  expect(screen.getByRole('alert')).toHaveTextContent('No ride');
});

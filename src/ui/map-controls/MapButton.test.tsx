import { fireEvent, render, screen } from '@testing-library/react-native';
import { MapButton } from './MapButton';

test('a map button reports presses by its label and needs something to show', () => {
  const onPress = jest.fn();
  render(<MapButton iconProps={{ icon: 'route' }} accessibilityLabel="Follow" onPress={onPress} />);
  fireEvent.press(screen.getByRole('button', { name: 'Follow' }));
  expect(onPress).toHaveBeenCalledTimes(1);

  jest.spyOn(console, 'error').mockImplementation(() => {});
  expect(() => render(<MapButton />)).toThrow('MapButton must have either a label or an icon');
});

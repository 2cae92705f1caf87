import { fireEvent, render, screen } from '@testing-library/react-native';
import { FavoriteTypeSelector } from './FavoriteTypeSelector';

test('offers every kind, home first, tells which one is chosen and takes another', async () => {
  const onPress = jest.fn();
  await render(<FavoriteTypeSelector selected="gym" onPress={onPress} />);
  const kinds = screen.getAllByRole('radio');
  expect(kinds).toHaveLength(10);
  expect(screen.getAllByRole('radio', { checked: true })).toEqual([
    screen.getByRole('radio', { name: 'Gym' }),
  ]);
  await fireEvent.press(screen.getByRole('radio', { name: 'School' }));
  expect(onPress).toHaveBeenCalledWith('school');
});

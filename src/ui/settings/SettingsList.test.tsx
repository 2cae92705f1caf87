/*
 * Runs the settings list with its real rows and presses them through their roles: a row that leads
 * somewhere is a button, a row to select is a radio. The tests hand in new props or a new key and
 * then count the calls of onPressItem, since the list keeps the last pressed id in its own state
 * between renders.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import { SettingsList } from './SettingsList';
import { SettingsListItemType } from './SettingsListItemType';

const { List, Select } = SettingsListItemType;
const row = (name: string) => screen.getByRole('button', { name });

test('while the list works, only the pressed row shows it, and no other can be pressed', () => {
  const data = ['Help', 'Legal'].map((title) => ({ id: title, title, type: List }));
  const onPressItem = jest.fn();
  const list = render(<SettingsList data={data} onPressItem={onPressItem} />);

  fireEvent.press(row('Help'));
  expect(onPressItem).toHaveBeenCalledWith('Help');
  expect(row('Help')).not.toBeBusy();

  // Rendering again without a key keeps the list's state, so it still knows that Help was pressed
  // when loading begins.
  list.rerender(<SettingsList data={data} onPressItem={onPressItem} loading />);
  expect(row('Help')).toBeBusy();
  expect(row('Legal')).not.toBeBusy();
  fireEvent.press(row('Legal'));
  expect(onPressItem).toHaveBeenCalledTimes(1);
});

test('a row to select takes one press, and another one in a list with a new key', () => {
  const data = [{ id: 'cash', title: 'Cash', type: Select }];
  const onPressItem = jest.fn();
  const press = () => fireEvent.press(screen.getByRole('radio', { name: 'Cash' }));
  // Each key mounts a fresh list that has forgotten its pressed row; the same key would go on
  // refusing the press.
  const draw = (key: number) => (
    <View>
      <SettingsList key={key} data={data} onPressItem={onPressItem} />
    </View>
  );
  const list = render(draw(0));
  press();
  press();
  expect(onPressItem).toHaveBeenCalledTimes(1);
  list.rerender(draw(1));
  press();
  expect(onPressItem).toHaveBeenCalledTimes(2);
});

test('a row to select tells whether it is the chosen one', () => {
  const data = [{ id: 'cash', title: 'Cash', type: Select, value: true }];
  render(<SettingsList data={data} onPressItem={() => {}} />);
  expect(screen.getByRole('radio', { name: 'Cash' })).toBeChecked();
});

test('a row whose name the platform has not told can be pressed all the same', () => {
  const onPressItem = jest.fn();
  // The cast gets an undefined title past the type. The row then has no name, so it is found by
  // its role alone.
  const data = [{ id: 'nameless', title: undefined as unknown as string, type: List }];
  render(<SettingsList data={data} onPressItem={onPressItem} />);
  fireEvent.press(screen.getByRole('button'));
  expect(onPressItem).toHaveBeenCalledWith('nameless');
});

import { fireEvent, render, screen } from '@testing-library/react-native';
import { MultipleChoiceModalView } from './MultipleChoiceModalView';

test('hands back the remaining choices, then the new ones as they were made, and only on Done', () => {
  const calls: unknown[] = [];
  render(
    <MultipleChoiceModalView
      choices={['x', 'y', 'z'].map((value) => ({ value, label: value.toUpperCase() }))}
      selected={['x']}
      onSubmit={(values) => calls.push(values)}
      onDismiss={() => calls.push('back')}
    />,
  );
  ['Y', 'X', 'Z'].forEach((label) =>
    fireEvent.press(screen.getByRole('checkbox', { name: label })),
  );
  expect(screen.getByRole('checkbox', { name: 'X', checked: false })).toBeTruthy();
  expect(calls).toEqual([]);

  fireEvent.press(screen.getByRole('button', { name: 'Done' }));
  expect(calls).toEqual([['y', 'z'], 'back']);
});

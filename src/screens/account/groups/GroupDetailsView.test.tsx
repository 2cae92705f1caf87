import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import type { CustomFieldDefinition } from '@/domain/records/CustomFieldDefinition';
import { GroupDetailsView } from './GroupDetailsView';

const question = (key: string, rest: object = {}) =>
  ({
    key,
    label: key,
    type: 'text',
    status: 'active',
    riderInterfaceVisibility: 'edit',
    ...rest,
  }) as CustomFieldDefinition;

const onSave = jest.fn();
const draw = (
  answer: CustomFieldDefinition[],
  questions: Partial<ComponentProps<typeof GroupDetailsView>['questions']> = {},
) =>
  render(
    <GroupDetailsView
      membership={{ createdAt: 0, metadata: { card: '1', hidden: 'x' } }}
      questions={{ answer, isLoading: false, isRetrying: false, refresh: jest.fn(), ...questions }}
      isSaving={false}
      isLeaving={false}
      onSave={onSave}
      onLeave={() => {}}
    />,
  );
const confirm = () => fireEvent.press(screen.getByTestId('groupMembershipSubmitBtn'));

test('answers are saved whole, once they have changed and none is missing', async () => {
  await draw([question('card'), question('school', { isRequired: true })]);
  await confirm();
  expect(screen.getByTestId('groupMembershipSubmitBtn')).toBeDisabled();

  await fireEvent.changeText(screen.getByTestId('card'), '2');
  await confirm();
  expect(onSave).not.toHaveBeenCalled();
  expect(screen.getByText('school is required')).toBeOnTheScreen();

  await fireEvent.changeText(screen.getByTestId('school'), 'North');
  await confirm();
  expect(onSave).toHaveBeenCalledWith({ card: '2', hidden: 'x', school: 'North' });
});

test('what can only be read has no button, and what didn’t load can be asked for again', async () => {
  await draw([question('card', { riderInterfaceVisibility: 'view' })], { error: new Error() });
  expect(screen.queryByTestId('groupMembershipSubmitBtn')).toBeNull();
  expect(screen.getByText('Retry')).toBeOnTheScreen();
});

import { AlertHelper } from './AlertHelper';
import { askBeforeEnding } from './askBeforeEnding';

jest.useFakeTimers();

test('a second tap on the button that asks is no answer: the question stands there still', () => {
  const alert = jest.spyOn(AlertHelper, 'alert').mockReturnValue();
  const deleteAccount = jest.fn();
  const confirm = () => alert.mock.lastCall?.[2]?.at(-1)?.onPress?.();
  askBeforeEnding({
    title: 'Delete Account?',
    message: 'It will be gone.',
    button: 'Delete',
    onConfirm: deleteAccount,
  });

  jest.advanceTimersByTime(450);
  confirm();
  expect(deleteAccount).not.toHaveBeenCalled();
  expect(alert).toHaveBeenCalledTimes(2);

  jest.advanceTimersByTime(150);
  confirm();
  expect(deleteAccount).toHaveBeenCalledTimes(1);
});

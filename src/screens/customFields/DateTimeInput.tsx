import { useNavigation } from '@react-navigation/native';
import { ScreenName } from '@/app/navigation/ScreenName';
import type { DateTime } from '@/domain/time/DateTime';
import { FakeTextField } from '@/ui/fields/FakeTextField';
import type { DateTimePickerMode } from '@/ui/pickers/DateTimePickerMode';

interface Props {
  /** The answer as it is kept. */
  value: unknown;
  formatValue: (answer: unknown) => DateTime;
  onValueChange: (picked: DateTime) => void;
  mode: DateTimePickerMode;
  /** How the moment is shown. */
  format: string;
  label: string;
  hint?: string;
  error?: string;
  disabled?: boolean;
  required?: boolean;
}

export const DateTimeInput = ({
  value,
  formatValue,
  onValueChange,
  mode,
  format,
  label,
  hint,
  error,
  disabled,
  required,
}: Props) => {
  const navigation = useNavigation();
  const answer = value == null || value === '' ? undefined : formatValue(value);
  const moment = answer?.isValid() ? answer : undefined;

  const handleOpenPicker = () =>
    navigation.navigate(ScreenName.DatetimeModal, {
      initialMoment: moment,
      onSubmit: onValueChange,
      hint,
      mode,
      title: label,
    });

  return (
    <FakeTextField
      label={label}
      value={moment?.format(format)}
      hint={hint}
      error={error}
      disabled={disabled}
      required={required}
      onPress={handleOpenPicker}
    />
  );
};

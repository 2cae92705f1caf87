import { useNavigation } from '@react-navigation/native';
import { ScreenName } from '@/app/navigation/ScreenName';
import type { Choice } from './Choice';
import { FakeTextField } from './FakeTextField';

interface Props {
  choices: Choice[];
  value?: string;
  onChange: (value: string) => void;
  label?: string;
  hint?: string;
  error?: string;
  disabled?: boolean;
  labelID?: string;
  required?: boolean;
}

export const SingleChoiceInput = ({
  choices,
  value,
  onChange,
  label,
  hint,
  error,
  disabled,
  labelID,
  required,
}: Props) => {
  const navigation = useNavigation();

  const handleOpenPicker = () =>
    navigation.navigate(ScreenName.SingleChoiceModal, {
      choices,
      selected: value,
      onSubmit: onChange,
      hint,
      title: label,
    });

  return (
    <FakeTextField
      label={label}
      value={choices.find((choice) => choice.value === value)?.label}
      hint={hint}
      error={error}
      disabled={disabled}
      labelID={labelID}
      required={required}
      onPress={handleOpenPicker}
    />
  );
};

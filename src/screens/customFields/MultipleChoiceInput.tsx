import { useNavigation } from '@react-navigation/native';
import { ScreenName } from '@/app/navigation/ScreenName';
import type { Choice } from '@/ui/fields/Choice';
import { FakeTextField } from '@/ui/fields/FakeTextField';

interface Props {
  choices: Choice[];
  value?: string[] | null;
  onChange: (values: string[]) => void;
  label: string;
  hint?: string;
  error?: string;
  disabled?: boolean;
  required?: boolean;
}

export const MultipleChoiceInput = ({
  choices,
  value,
  onChange,
  label,
  hint,
  error,
  disabled,
  required,
}: Props) => {
  const navigation = useNavigation();
  const isOffered = (chosen: string) => choices.some((choice) => choice.value === chosen);

  const handleOpenPicker = () =>
    navigation.navigate(ScreenName.MultipleChoiceModal, {
      title: label,
      choices,
      // A choice that is no longer offered couldn't be unticked.
      selected: (value ?? []).filter(isOffered),
      onSubmit: onChange,
      hint,
      disabled,
    });

  return (
    <FakeTextField
      label={label}
      value={choices
        .filter((choice) => value?.includes(choice.value))
        .map((choice) => choice.label)
        .join(', ')}
      hint={hint}
      error={error}
      disabled={disabled}
      required={required}
      onPress={handleOpenPicker}
    />
  );
};

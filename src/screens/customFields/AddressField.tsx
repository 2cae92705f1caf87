import { useNavigation } from '@react-navigation/native';
import { ScreenName } from '@/app/navigation/ScreenName';
import type { PostalAddress } from '@/domain/records/PostalAddress';
import { AbstractFormField } from '@/ui/fields/AbstractFormField';
import { FakeTextField } from '@/ui/fields/FakeTextField';

interface Props {
  value?: Partial<PostalAddress> | null;
  onChange: (address: PostalAddress) => void;
  label: string;
  hint?: string;
  error?: string;
  touched?: boolean;
  disabled?: boolean;
  isRequired?: boolean;
}

/** A row that opens the form of a postal address. */
export const AddressField = ({ value, ...field }: Props) => {
  const navigation = useNavigation();
  const { label, hint, error, touched, disabled, isRequired } = field;

  const shownValue = [value?.address1, value?.address2, value?.city].filter(Boolean).join(', ');

  const handleOpenPicker = () =>
    navigation.navigate(ScreenName.Address, {
      ...field,
      title: label,
      value: {
        version: value?.version ?? 1,
        // Without a country the form stays empty.
        country: value?.country || 'US',
        firstName: value?.firstName ?? '',
        lastName: value?.lastName ?? '',
        province: value?.province ?? '',
        zip: value?.zip ?? '',
        city: value?.city ?? '',
        address1: value?.address1 ?? '',
        address2: value?.address2 ?? '',
      },
    });

  return (
    <AbstractFormField
      Input={FakeTextField}
      inputProps={{ label, value: shownValue, hint, error, disabled, onPress: handleOpenPicker }}
      hideLabel
      hint={hint}
      error={error}
      touched={touched}
      required={isRequired}
    />
  );
};

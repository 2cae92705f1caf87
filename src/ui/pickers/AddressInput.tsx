import type { KeyboardTypeOptions } from 'react-native';
import { View } from 'react-native';
import { AddressFieldName } from '@/domain/enumerations/AddressFieldName';
import type { PostalAddress } from '@/domain/records/PostalAddress';
import { FormTextField } from '@/ui/fields/FormTextField';
import { SingleChoiceField } from '@/ui/fields/SingleChoiceField';
import { FetchFailure } from '@/ui/state/FetchFailure';
import { AddressInputRequiredFields } from './AddressInputRequiredFields';
import { useAddressForm } from './useAddressForm';

export interface AddressInputProps {
  value: PostalAddress;
  onChange: (address: PostalAddress) => void;
  isRequired?: boolean;
  touched?: boolean;
  disabled?: boolean;
  keyboardType?: KeyboardTypeOptions;
  id?: string;
}

/** The fields of a postal address, laid out and named as its country does. */
export const AddressInput = ({
  value: address,
  onChange,
  isRequired = false,
  touched = false,
  disabled = false,
  keyboardType = 'default',
  id,
}: AddressInputProps) => {
  const { form, hasFailed, isRetrying, retry } = useAddressForm(address.country);
  if (!form) return hasFailed ? <FetchFailure refresh={retry} isRetrying={isRetrying} /> : null;

  const choices: Partial<Record<AddressFieldName, typeof form.countries>> = {
    [AddressFieldName.Country]: form.countries,
    [AddressFieldName.Zone]: form.zones,
  };

  const change = (field: AddressFieldName, text: string) => {
    const isOtherCountry = field === AddressFieldName.Country && text !== address.country;
    // The zone's code means nothing, or another place, in the new country.
    onChange({ ...address, [field]: text, ...(isOtherCountry && { province: undefined }) });
  };

  return (
    <View id={id}>
      {form.fields.map((field) => {
        const props = {
          fieldKey: field,
          label: form.labels[field],
          value: address[field],
          onChange: (text: string) => change(field, text),
          touched,
          disabled,
          isRequired: isRequired && AddressInputRequiredFields[field],
        };
        const fieldChoices = choices[field];
        return fieldChoices ? (
          <SingleChoiceField key={field} {...props} choices={fieldChoices} />
        ) : (
          <FormTextField key={field} {...props} keyboardType={keyboardType} />
        );
      })}
    </View>
  );
};

import { CustomFieldVisibility } from '@/domain/enumerations/CustomFieldVisibility';
import type { CustomFieldDefinition } from '@/domain/records/CustomFieldDefinition';
import type { useFieldForm } from '@/ui/fields/useFieldForm';
import { CustomField } from './CustomField';

interface Props {
  customField: CustomFieldDefinition;
  form: Pick<
    ReturnType<typeof useFieldForm<Record<string, unknown>>>,
    'getFieldProps' | 'touch' | 'setWaiting'
  >;
  /** Its key in the form, where that is another than the definition's. */
  formKey?: string;
}

/** A field that an organisation has added, as part of a form. */
export const FormCustomField = ({
  customField: { key, ...definition },
  form,
  formKey = key,
}: Props) => (
  <CustomField
    {...definition}
    {...form.getFieldProps(formKey)}
    fieldKey={key}
    disabled={definition.riderInterfaceVisibility === CustomFieldVisibility.View}
    setFieldTouched={() => form.touch(formKey)}
    onWaiting={(isWaiting) => form.setWaiting(key, isWaiting)}
  />
);

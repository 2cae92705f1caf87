import { CustomFieldTextType } from '@/domain/enumerations/CustomFieldTextType';
import { CustomFieldType } from '@/domain/enumerations/CustomFieldType';
import type { CustomFieldDefinition } from '@/domain/records/CustomFieldDefinition';
import type { PostalAddress } from '@/domain/records/PostalAddress';
import type { UploadedFile } from '@/domain/records/UploadedFile';
import { DateTime } from '@/domain/time/DateTime';
import { dateFormat } from '@/domain/time/formats';
import { FormTextField } from '@/ui/fields/FormTextField';
import { SingleChoiceField } from '@/ui/fields/SingleChoiceField';
import { DateTimePickerMode } from '@/ui/pickers/DateTimePickerMode';
import { AddressField } from './AddressField';
import { DatetimeField } from './DatetimeField';
import { FileField } from './FileField';
import { MultipleChoiceField } from './MultipleChoiceField';
import { NumberField } from './NumberField';
import { ToggleField } from '@/ui/fields/ToggleField';

type Props = Pick<CustomFieldDefinition, 'type' | 'label' | 'isRequired'> &
  Partial<Pick<CustomFieldDefinition, 'choices' | 'hint' | 'textType'>> & {
    /** The definition's key, under which the answer is kept. */
    fieldKey: string;
    value: unknown;
    onChange: (answer: unknown) => void;
    error?: string;
    touched?: boolean;
    disabled?: boolean;
    setFieldTouched?: (fieldKey: string, isTouched: boolean) => void;
    /** Told when the answer is on its way, and when it no longer is. */
    onWaiting?: (isWaiting: boolean) => void;
  };

/** The control for one field that an organisation has added. Draws nothing for kinds without one. */
export const CustomField = ({
  type,
  textType,
  choices,
  hint,
  value,
  setFieldTouched,
  onWaiting,
  ...rest
}: Props) => {
  const props = { ...rest, hint: hint ?? undefined };
  switch (type) {
    case CustomFieldType.Text:
      return (
        <FormTextField
          {...props}
          value={getText(value)}
          multiline={textType === CustomFieldTextType.MultiLine}
          keyboardType="default"
        />
      );
    case CustomFieldType.Number:
      return <NumberField {...props} value={getText(value)} />;
    case CustomFieldType.SingleChoice:
      return (
        <SingleChoiceField {...props} choices={choices ?? []} value={value as string | undefined} />
      );
    case CustomFieldType.MultipleChoice:
      return (
        <MultipleChoiceField
          {...props}
          choices={choices ?? []}
          // The question may once have been of another kind.
          value={Array.isArray(value) ? value : null}
        />
      );
    case CustomFieldType.Date:
      return (
        <DatetimeField
          {...props}
          value={value}
          mode={DateTimePickerMode.Date}
          format="ll"
          formatValue={(day) => DateTime(String(day), dateFormat)}
          onValueChange={(picked) => props.onChange(picked.format(dateFormat))}
        />
      );
    case CustomFieldType.Datetime:
      return (
        <DatetimeField
          {...props}
          value={value}
          mode={DateTimePickerMode.DateTime}
          format="lll"
          formatValue={(timestamp) => DateTime.unix(Number(timestamp))}
          onValueChange={(picked) => props.onChange(picked.unix())}
        />
      );
    case CustomFieldType.Toggle:
      return <ToggleField {...props} value={value === true} />;
    case CustomFieldType.Address:
      return <AddressField {...props} value={value as Partial<PostalAddress> | null} />;
    case CustomFieldType.File:
      return (
        <FileField
          {...props}
          value={value as UploadedFile | null}
          setFieldTouched={setFieldTouched}
          onWaiting={onWaiting}
        />
      );
    default:
      return null;
  }
};

const getText = (value: unknown): string =>
  typeof value === 'string' ? value : Number.isFinite(value) ? String(value) : '';

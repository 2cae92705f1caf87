import { type AnySchema, array, boolean, date, mixed, number, object, string } from 'yup';
import { captureError } from '@/app/errors/captureError';
import { st } from '@/app/texts/st';
import { CustomFieldStatus } from '@/domain/enumerations/CustomFieldStatus';
import { CustomFieldType } from '@/domain/enumerations/CustomFieldType';
import { CustomFieldVisibility } from '@/domain/enumerations/CustomFieldVisibility';
import type { NativeObjectType } from '@/domain/enumerations/NativeObjectType';
import type {
  CustomFieldChoice,
  CustomFieldDefinition,
  ObjectExtensions,
} from '@/domain/records/CustomFieldDefinition';
import type { PostalAddress } from '@/domain/records/PostalAddress';
import type { UploadedFile } from '@/domain/records/UploadedFile';
import { AddressInputRequiredFields } from '@/ui/pickers/AddressInputRequiredFields';
import { isAnswerable } from './isAnswerable';

export interface CustomFieldEntry {
  label: string;
  schema: AnySchema;
  customField: CustomFieldDefinition;
}

const texts = st.screens.setProfile;

/** Rules and starting values for the fields that organisations add to the platform's records. */
export class CustomFieldHelper {
  /** What riders get to see of one kind of record. */
  static getShownFields(
    extensions: ObjectExtensions,
    kind: NativeObjectType,
  ): CustomFieldDefinition[] {
    return (extensions[kind]?.fields ?? []).filter(
      ({ status, riderInterfaceVisibility }) =>
        status === CustomFieldStatus.Active &&
        riderInterfaceVisibility !== CustomFieldVisibility.Hidden,
    );
  }

  /** By key, in order. A definition without the choices it needs is reported and left out. */
  static buildFields(definitions: CustomFieldDefinition[]): Map<string, CustomFieldEntry> {
    const fields = new Map<string, CustomFieldEntry>();
    for (const customField of definitions) {
      const { key, label, type, choices, isRequired } = customField;
      try {
        const rule = CustomFieldHelper.buildSchemaForField(type, choices, isRequired, label);
        const schema = isAnswerable(customField)
          ? rule.transform(dropOtherKind)
          : mixed().nullable();
        fields.set(key, { label, schema, customField });
      } catch (error) {
        captureError(error);
      }
    }
    return fields;
  }

  /** Stored answers are taken as they are: the rules judge them when the form is sent. */
  static buildInitialValues(
    answers: Record<string, unknown>,
    definitions: CustomFieldDefinition[],
  ): Record<string, unknown> {
    const values: Record<string, unknown> = {};
    for (const { key, type } of definitions) {
      if (answers[key] !== undefined) values[key] = answers[key];
      else if (!TYPES_STARTING_UNSET.includes(type)) values[key] = getStartingValue(type);
    }
    return values;
  }

  static buildSchemaForField(
    type: CustomFieldType,
    choices: CustomFieldChoice[] | null,
    isRequired: boolean,
    label: string,
  ): AnySchema {
    return buildRule(type, choices, isRequired)
      .label(label)
      .typeError(
        isNumeric(type) ? texts.validateNumber() : st.common.fieldRequired({ field: label }),
      )
      .transform(dropMissing);
  }

  static defaultValidation<Rule extends AnySchema>(rule: Rule, isRequired: boolean): Rule {
    return isRequired ? rule.required(texts.fieldRequired()) : rule;
  }

  static toggleSchemaValidation(rule: AnySchema, isRequired: boolean): AnySchema {
    if (!isRequired) return rule;
    return rule.test('toggle-test', texts.fieldRequired(), (isOn) => isOn === true);
  }

  static fileSchemaValidation(rule: AnySchema, isRequired: boolean): AnySchema {
    if (!isRequired) return rule.nullable();
    return rule.test(
      'file-test',
      texts.fieldRequired(),
      (file: Partial<UploadedFile> | null | undefined) => !!file?.id,
    );
  }

  static addressSchemaValidation(rule: AnySchema, isRequired: boolean): AnySchema {
    if (!isRequired) return rule;
    return rule.test(
      'address-test',
      texts.fieldRequired(),
      (address: Partial<PostalAddress> | null | undefined) =>
        NEEDED_ADDRESS_PARTS.every((part) => !!address?.[part]),
    );
  }
}

/**
 * The question may once have been of another kind. Its control then shows no answer, and a rider who
 * needn't give one may have none. A text that is no number stays wrong: riders can read and type it.
 */
const dropOtherKind = (value: unknown, original: unknown, rule: AnySchema) => {
  const isTyped = rule.type === 'number' && ['string', 'number'].includes(typeof original);
  return isTyped || rule.isType(value) ? value : undefined;
};

const TYPES_STARTING_UNSET: CustomFieldType[] = [CustomFieldType.Files, CustomFieldType.PassFail];

const NEEDED_ADDRESS_PARTS = (
  Object.keys(AddressInputRequiredFields) as (keyof typeof AddressInputRequiredFields)[]
).filter((part) => AddressInputRequiredFields[part]);

const isNumeric = (type: CustomFieldType) =>
  type === CustomFieldType.Number || type === CustomFieldType.NpsScore;

/** An empty text is no answer, and neither is null. */
const dropMissing = (value: unknown, original: unknown) =>
  original === '' || original === null ? undefined : value;

function getStartingValue(type: CustomFieldType): unknown {
  switch (type) {
    case CustomFieldType.Text:
    case CustomFieldType.Number:
    case CustomFieldType.NpsScore:
      return '';
    case CustomFieldType.Toggle:
      return false;
    case CustomFieldType.MultipleChoice:
      return [];
    case CustomFieldType.Address:
      return { version: 1, country: 'US' };
    default:
      return undefined;
  }
}

function buildRule(
  type: CustomFieldType,
  choices: CustomFieldChoice[] | null,
  isRequired: boolean,
): AnySchema {
  const { defaultValidation } = CustomFieldHelper;
  switch (type) {
    case CustomFieldType.Text:
    case CustomFieldType.Datetime:
      return defaultValidation(string(), isRequired);
    case CustomFieldType.Number:
    case CustomFieldType.NpsScore:
      return defaultValidation(number(), isRequired);
    case CustomFieldType.Date:
      return defaultValidation(date(), isRequired);
    case CustomFieldType.PassFail:
      return defaultValidation(boolean(), isRequired);
    case CustomFieldType.Toggle:
      return CustomFieldHelper.toggleSchemaValidation(boolean(), isRequired);
    case CustomFieldType.SingleChoice:
      return defaultValidation(oneOf(choices, 'SingleChoice'), isRequired);
    case CustomFieldType.MultipleChoice: {
      const list = defaultValidation(array(oneOf(choices, 'MultipleChoice')), isRequired);
      return isRequired ? list.min(1, texts.fieldRequired()) : list;
    }
    case CustomFieldType.Drawing:
      return defaultValidation(array(string()), isRequired);
    case CustomFieldType.Files:
      return array();
    case CustomFieldType.File:
      return CustomFieldHelper.fileSchemaValidation(fileRule, isRequired);
    case CustomFieldType.Address:
      return CustomFieldHelper.addressSchemaValidation(addressRule, isRequired);
    default:
      return mixed();
  }
}

function oneOf(choices: CustomFieldChoice[] | null, type: string) {
  if (!choices?.length) {
    throw new Error(`CustomFieldType.${type} expected to have choices defined`);
  }
  return string().oneOf(
    choices.map(({ value }) => value),
    st.components.field.selectOptionPrompt(),
  );
}

const fileRule = object({
  id: string().nullable(),
  name: string().nullable(),
  format: string().nullable(),
  size: number().nullable(),
}).default(undefined);

const addressPart = string().nullable();
const addressRule = object({
  country: addressPart,
  firstName: addressPart,
  lastName: addressPart,
  address1: addressPart,
  address2: addressPart,
  city: addressPart,
  province: addressPart,
  zip: addressPart,
}).default(undefined);

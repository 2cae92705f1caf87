import type { CustomFieldStatus } from '@/domain/enumerations/CustomFieldStatus';
import type { CustomFieldTextType } from '@/domain/enumerations/CustomFieldTextType';
import type { CustomFieldType } from '@/domain/enumerations/CustomFieldType';
import type { CustomFieldVisibility } from '@/domain/enumerations/CustomFieldVisibility';
import type { NativeObjectType } from '@/domain/enumerations/NativeObjectType';

/**
 * A field that an organisation adds to riders, requests or group memberships. Its answer stands under
 * `key` in the object's `metadata`: a whole number for a number, "YYYY-MM-DD" for a date, Unix seconds
 * for a datetime, a list of texts for a multiple choice, an UploadedFile or a PostalAddress.
 */
export type CustomFieldDefinition = {
  key: string;
  label: string;
  hint: string | null;
  type: CustomFieldType;
  textType: CustomFieldTextType | null;
  /** A list for the two kinds of choice. */
  choices: CustomFieldChoice[] | null;
  /** Asked for only where the rider may edit the field. */
  isRequired: boolean;
  status: CustomFieldStatus;
  riderInterfaceVisibility: CustomFieldVisibility;
};

export type CustomFieldChoice = { value: string; label: string };

/** The fields that an organisation has added, by the kind of object that carries them. */
export type ObjectExtensions = { [kind in NativeObjectType]?: { fields: CustomFieldDefinition[] } };

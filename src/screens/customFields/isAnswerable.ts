import { CustomFieldStatus } from '@/domain/enumerations/CustomFieldStatus';
import { CustomFieldType } from '@/domain/enumerations/CustomFieldType';
import { CustomFieldVisibility } from '@/domain/enumerations/CustomFieldVisibility';
import type { CustomFieldDefinition } from '@/domain/records/CustomFieldDefinition';

const { NpsScore, Drawing, Files, PassFail, SingleChoice, MultipleChoice } = CustomFieldType;
const TYPES_WITHOUT_CONTROL: CustomFieldType[] = [NpsScore, Drawing, Files, PassFail];
/** A newer platform may have others, which the app can't draw. */
const TYPES_WITH_CONTROL = Object.values(CustomFieldType).filter(
  (type) => !TYPES_WITHOUT_CONTROL.includes(type),
);
const TYPES_WITH_CHOICES: CustomFieldType[] = [SingleChoice, MultipleChoice];

/** Whether riders can answer a field at all: one that they can't must never hold them up. */
export const isAnswerable = ({
  status,
  riderInterfaceVisibility,
  type,
  choices,
}: CustomFieldDefinition): boolean =>
  status === CustomFieldStatus.Active &&
  riderInterfaceVisibility === CustomFieldVisibility.Edit &&
  TYPES_WITH_CONTROL.includes(type) &&
  (!TYPES_WITH_CHOICES.includes(type) || !!choices?.length);

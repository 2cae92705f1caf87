import { handleActionError } from '@/app/errors/handleActionError';
import { getNativeObjectExtensions } from '@/app/requests/customFields';
import { NativeObjectType } from '@/domain/enumerations/NativeObjectType';
import type { CustomFieldDefinition } from '@/domain/records/CustomFieldDefinition';
import { CustomFieldHelper } from '@/screens/customFields/CustomFieldHelper';

/** What the organisation asks riders about each ride. */
export const getRequestCustomFields = async (): Promise<CustomFieldDefinition[]> =>
  CustomFieldHelper.getShownFields(await getNativeObjectExtensions(), NativeObjectType.Request);

/** Fails when the platform doesn't tell. */
export const shouldShowRequestCustomFields = async (): Promise<boolean> =>
  (await getRequestCustomFields()).length > 0;

/** The same for a rider who is about to book. Null: the platform doesn't tell, which they hear. */
export const findOutAboutQuestions = (): Promise<boolean | null> =>
  shouldShowRequestCustomFields().catch((error: unknown) => {
    handleActionError(error);
    return null;
  });

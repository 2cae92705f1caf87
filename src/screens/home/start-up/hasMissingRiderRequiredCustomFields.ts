import { getNativeObjectExtensions } from '@/app/requests/customFields';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { NativeObjectType } from '@/domain/enumerations/NativeObjectType';
import { isAnswerable } from '@/screens/customFields/isAnswerable';

/** Whether the organisation asks for something that the rider's profile has never answered. */
export async function hasMissingRiderRequiredCustomFields(): Promise<boolean> {
  const extensions = await getNativeObjectExtensions();
  const extension = extensions[NativeObjectType.Rider];
  if (!extension) return false;

  const { metadata } = AuthenticatorHelper.getRider();
  return extension.fields.some(
    (field) =>
      field.isRequired && isAnswerable(field) && !!metadata && !Object.hasOwn(metadata, field.key),
  );
}

import { ApiClientBuilder } from '@/app/clients/ApiClientBuilder';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { CustomFieldStatus } from '@/domain/enumerations/CustomFieldStatus';
import { CustomFieldVisibility } from '@/domain/enumerations/CustomFieldVisibility';
import { NativeObjectType } from '@/domain/enumerations/NativeObjectType';

/** Whether the organisation asks for something that the rider's profile has never answered. */
export async function hasMissingRiderRequiredCustomFields(): Promise<boolean> {
  const extensions = await ApiClientBuilder.build().customSchemas.getNativeObjectExtensions();
  const extension = extensions[NativeObjectType.Rider];
  if (!extension) return false;

  const { metadata } = AuthenticatorHelper.getRider();
  return extension.fields.some(
    ({ key, isRequired, status, riderInterfaceVisibility }) =>
      isRequired &&
      status === CustomFieldStatus.Active &&
      riderInterfaceVisibility === CustomFieldVisibility.Edit &&
      !!metadata &&
      !Object.hasOwn(metadata, key),
  );
}

import { type ComponentProps, useEffect, useState } from 'react';
import { getNativeObjectExtensions } from '@/app/requests/customFields';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { NativeObjectType } from '@/domain/enumerations/NativeObjectType';
import type { CustomFieldDefinition } from '@/domain/records/CustomFieldDefinition';
import { LoadingShimmer } from '@/ui/state/LoadingShimmer';
import { CustomFieldHelper } from '@/screens/customFields/CustomFieldHelper';
import { ProfileFields } from './ProfileFields';

type Props = Omit<ComponentProps<typeof ProfileFields>, 'customFields'>;

/** The rider's profile with the fields that the organisation has added to it. */
export const UserForm = (props: Props) => {
  const [loaded, setLoaded] = useState<{ customFields?: CustomFieldDefinition[] }>();

  useEffect(() => {
    void loadCustomFields().then((customFields) => setLoaded({ customFields }));
  }, []);

  return loaded ? <ProfileFields {...props} {...loaded} /> : <LoadingShimmer />;
};

/** Nothing when they can't be had: the profile works without them. */
async function loadCustomFields(): Promise<CustomFieldDefinition[] | undefined> {
  try {
    const loads = [getNativeObjectExtensions(), AuthenticatorHelper.fetchUserData()] as const;
    // The form begins with the rider's record, so that has to be the newest whatever else fails.
    await Promise.allSettled(loads);
    const [extensions] = await Promise.all(loads);
    return CustomFieldHelper.getShownFields(extensions, NativeObjectType.Rider);
  } catch {
    return undefined;
  }
}

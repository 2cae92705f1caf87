import type { ScreenName } from '@/app/navigation/ScreenName';
import type { LinkedOrganization } from '@/domain/records/GlobalApp';

/** What the steps of the phone sign-in are opened with. */
export type PhoneRoutes = {
  [ScreenName.SetPhoneNumber]: { title: string; authOrganization: LinkedOrganization };
  [ScreenName.SetPhoneNumberConfirm]: { phoneNumber: string; authOrganization: LinkedOrganization };
  [ScreenName.EditPhoneNumber]: { title: string };
  [ScreenName.EditPhoneNumberConfirm]: { phoneNumber: string };
};

import { LocationStore } from '@/app/location/LocationStore';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';

/** Follows the rider's position, or asks for the permission first. */
export async function secureLocation(openPermissions: () => void): Promise<void> {
  const isCurrent = AuthenticatorHelper.beginSession();
  await LocationStore.getLocationPermission();
  if (LocationStore.isGranted()) await LocationStore.startLocationAndPermissionWatch();
  else if (isCurrent()) openPermissions();
}

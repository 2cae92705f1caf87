import { LocationStore } from '@/app/location/LocationStore';

/** Follows the rider's position, or asks for the permission first. */
export async function secureLocation(openPermissions: () => void): Promise<void> {
  await LocationStore.getLocationPermission();
  if (LocationStore.isGranted()) await LocationStore.startLocationAndPermissionWatch();
  else openPermissions();
}

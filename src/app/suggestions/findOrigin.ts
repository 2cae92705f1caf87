import { LocationStore } from '@/app/location/LocationStore';
import type { AutoSuggestion } from './AutoSuggestion';
import { mapPositionToAutoSuggestion } from './mapPositionToAutoSuggestion';

/** Where the rider is, as the start of a trip. Nothing where the app may not know it. */
export async function findOrigin(): Promise<AutoSuggestion | null> {
  if (await LocationStore.permissionsDenied()) return null;

  const position = LocationStore.currentLocation;
  return position && mapPositionToAutoSuggestion(position, { silent: true });
}

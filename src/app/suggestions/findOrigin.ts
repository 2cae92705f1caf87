import { LocationStore } from '@/app/location/LocationStore';
import type { AutoSuggestion } from './AutoSuggestion';
import { mapPositionToAutoSuggestion } from './mapPositionToAutoSuggestion';

/**
 * Where the rider is, as the start of a trip. Nothing where the app may not know it exactly. While the
 * phone still looks for them it has no place yet: the search asks for it again once the rider has said
 * where to go.
 */
export async function findOrigin(): Promise<AutoSuggestion | null> {
  if ((await LocationStore.permissionsDenied()) || LocationStore.isCoarse()) return null;

  return mapPositionToAutoSuggestion(LocationStore.getFoundPosition(), { silent: true });
}

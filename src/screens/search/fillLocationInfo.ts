import { ParseEstimateHelper } from '@/app/booking/ParseEstimateHelper';
import { LocationStore } from '@/app/location/LocationStore';
import { fetchPlaceDetails } from '@/app/requests/places';
import { AutoSuggestType } from '@/app/suggestions/AutoSuggestType';
import type { AutoSuggestion } from '@/app/suggestions/AutoSuggestion';
import { buildPoint } from '@/domain/geography/buildPoint';
import type { Point } from '@/domain/records/Geometry';
import { AutoSuggestHelper } from './AutoSuggestHelper';

/** Completes the record itself, which the list and the field share. Null while it has no point. */
export async function fillLocationInfo(
  suggestion: AutoSuggestion | null,
): Promise<AutoSuggestion | null> {
  if (suggestion?.type === AutoSuggestType.PlacesPrediction && !suggestion.location) {
    const details = await fetchPlaceDetails({ placeId: suggestion.placeId ?? '' });
    const { location, name, address } = AutoSuggestHelper.mapPlaceDetail(details);
    if (!location) throw new Error('The place has no location.');
    suggestion.location = location;
    suggestion.address = ParseEstimateHelper.getCompleteAddress(name, address);
  }
  if (suggestion?.type === AutoSuggestType.CurrentLocation) {
    suggestion.location = await findPosition();
  }
  return suggestion?.location ? suggestion : null;
}

async function findPosition(): Promise<Point | null> {
  const position = await LocationStore.findPosition();
  return position && buildPoint(position.coords.longitude, position.coords.latitude);
}

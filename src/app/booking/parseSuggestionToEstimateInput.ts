import { AutoSuggestType } from '@/app/suggestions/AutoSuggestType';
import type { AutoSuggestion } from '@/app/suggestions/AutoSuggestion';
import type { EstimateInput } from './EstimateInput';

/** The two chosen places as the beginning of a booking. */
export const parseSuggestionToEstimateInput = (
  origin: AutoSuggestion,
  destination: AutoSuggestion,
): EstimateInput => ({
  requestedPickupLocation: origin.location,
  requestedPickupAddress: getAddress(origin),
  requestedPickupLocationName: origin.name,
  pickupPlaceId: getPlaceId(origin),
  pickupNotes: getNotes(origin),
  requestedDropoffLocation: destination.location,
  requestedDropoffAddress: getAddress(destination),
  requestedDropoffLocationName: destination.name,
  dropoffPlaceId: getPlaceId(destination),
  dropoffNotes: getNotes(destination),
});

function getAddress({ type, name, address }: AutoSuggestion): string | null {
  if (type === AutoSuggestType.CurrentLocation || type === AutoSuggestType.SetLocationOnMap) {
    return null;
  }
  return type === AutoSuggestType.Stop ? name : address || name;
}

const getPlaceId = ({ type, placeId }: AutoSuggestion) =>
  type === AutoSuggestType.PlacesPrediction ? placeId : undefined;

const getNotes = ({ type, locationNotes }: AutoSuggestion) =>
  type === AutoSuggestType.Favorite ? (locationNotes ?? null) : null;

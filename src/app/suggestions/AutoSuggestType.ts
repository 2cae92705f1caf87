/** Where a suggested place comes from. */
export const AutoSuggestType = {
  Stop: 'stop',
  Favorite: 'favorite',
  SetLocationOnMap: 'setLocationOnMap',
  PlacesPrediction: 'placesPrediction',
  Place: 'place',
  Geocode: 'geocode',
  CurrentLocation: 'currentLocation',
  Recent: 'recent',
} as const;
export type AutoSuggestType = (typeof AutoSuggestType)[keyof typeof AutoSuggestType];

export type PlaceDetails = {
  placeId: string;
  name?: string;
  address?: string;
  /** Latitude first, unlike all other positions. */
  location?: [latitude: number, longitude: number];
};

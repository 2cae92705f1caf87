export type PlaceDetails = {
  placeId: string;
  name?: string;
  address?: string;
  /** The reverse of GeoJSON, here alone. */
  location?: [latitude: number, longitude: number];
};

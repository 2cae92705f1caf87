/** Parts of an address, as geocoders name them. */
export const GeocoderAddressTypes = {
  streetNumber: 'street_number',
  route: 'route',
  neighborhood: 'neighborhood',
  political: 'political',
} as const;
export type GeocoderAddressTypes = (typeof GeocoderAddressTypes)[keyof typeof GeocoderAddressTypes];

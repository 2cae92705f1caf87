/**
 * Strings that name the map's markers and labels. The type of the same name is derived from the
 * object, so an entry added there becomes an allowed value without another edit.
 */
export const MarkerTypes = {
  Preload: 'preload',
  DropoffMarker: 'dropoff-marker',
  PickupPill: 'pickup-pill',
  PickupMarker: 'pickup-marker',
  StartMarker: 'start-marker',
  EndMarker: 'end-marker',
  FixedLegMarker: 'fixed-leg-marker',
  DropoffLabel: 'dropoff-label',
  PickupLabel: 'pickup-label',
  StartLabel: 'start-label',
  EndLabel: 'end-label',
  BoardLabel: 'board-label',
  ExitLabel: 'exit-label',
  StopMarker: 'stop-marker',
  VehicleMarker: 'vehicle-marker',
  SearchLocationMarker: 'search-location-marker',
} as const;
export type MarkerTypes = (typeof MarkerTypes)[keyof typeof MarkerTypes];

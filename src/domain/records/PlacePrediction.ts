export type PlacePrediction = { placeId: string; label: string; subLabel: string };

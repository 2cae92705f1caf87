export const LocationNoteType = { Pickup: 'Pickup', Dropoff: 'Dropoff' } as const;
export type LocationNoteType = (typeof LocationNoteType)[keyof typeof LocationNoteType];

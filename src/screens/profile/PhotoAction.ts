/** Places in the list of ways to a profile photo. */
export const PhotoAction = {
  Cancel: 0,
  Camera: 1,
  Library: 2,
} as const;
export type PhotoAction = (typeof PhotoAction)[keyof typeof PhotoAction];

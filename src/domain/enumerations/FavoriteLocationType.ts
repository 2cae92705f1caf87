/**
 * Kinds of favorite place, from home and work to public spots, with `Other` for places that fit
 * none of the rest.
 */
export const FavoriteLocationType = {
  Home: 'home',
  Work: 'work',
  Community: 'community',
  Subway: 'subway',
  Heart: 'heart',
  Gym: 'gym',
  Restaurant: 'restaurant',
  Child: 'child',
  School: 'school',
  Other: 'other',
} as const;
export type FavoriteLocationType = (typeof FavoriteLocationType)[keyof typeof FavoriteLocationType];

/**
 * Sort order as the SQL keywords, in upper case unlike the keys.
 */
export const OrderDirection = {
  Ascending: 'ASC',
  Descending: 'DESC',
} as const;
export type OrderDirection = (typeof OrderDirection)[keyof typeof OrderDirection];

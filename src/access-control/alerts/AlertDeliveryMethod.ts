export const AlertDeliveryMethod = {
  Admin: 'admin',
  Email: 'email',
} as const;
export type AlertDeliveryMethod = (typeof AlertDeliveryMethod)[keyof typeof AlertDeliveryMethod];

/**
 * What a ban goes by: a phone number or a user's id.
 */
export const UserBanType = {
  PhoneNumber: 'phoneNumber',
  UserId: 'userId',
} as const;
export type UserBanType = (typeof UserBanType)[keyof typeof UserBanType];

export const AuthContextUserType = {
  Admin: 'admin',
  Driver: 'driver',
  Rider: 'rider',
  SuperAdmin: 'superAdmin',
} as const;
export type AuthContextUserType = (typeof AuthContextUserType)[keyof typeof AuthContextUserType];

/** Why a change of the rider's profile was refused before it was sent. */
export const UserMeErrorTypes = {
  DisablePhotoEditingFeatureFlagEnabled: 'DisablePhotoEditingFeatureFlagEnabled',
  DisableUpdatingDefaultProfileFields: 'DisableUpdatingDefaultProfileFields',
} as const;
export type UserMeErrorTypes = (typeof UserMeErrorTypes)[keyof typeof UserMeErrorTypes];

/**
 * Tells the bucket for imports from the one for other files.
 */
export const UploadBucket = {
  Import: 'import',
  File: 'file',
} as const;
export type UploadBucket = (typeof UploadBucket)[keyof typeof UploadBucket];

import { boolean, object } from 'yup';

export const IUploadPhotoOptionsSchema = object({ resizePhoto: boolean() }).strict();

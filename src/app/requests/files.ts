import type { UploadFile } from '@/device/UploadFile';
import type { UploadedFile } from '@/domain/records/UploadedFile';
import { getAuthedApi, getReadingApi } from './getApi';
import { UPLOAD_TIMEOUT } from './timeouts';

/** Sent again after a lost answer, the file is stored twice, which does no harm. */
export const uploadFile = async (file: UploadFile): Promise<UploadedFile> =>
  getAuthedApi({ timeoutSeconds: UPLOAD_TIMEOUT }).upload.file(file);

/** An address that shows a stored file for a few minutes. */
export const getFileAddress = async (fileId: string): Promise<string> =>
  (await getReadingApi().files.tempUrl(fileId)).tempUrl;

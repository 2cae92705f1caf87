import { getReadingApi } from './getApi';

/** The fields that the organisation has added to the platform's records. */
export const getNativeObjectExtensions = async () =>
  getReadingApi().customSchemas.getNativeObjectExtensions();

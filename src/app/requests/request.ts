import type { AxiosInstance } from 'axios';
import { createTextClient } from '@/api-client/agent/textClient';
import { LanguageHelper } from '@/app/texts/LanguageHelper';

/** An HTTP client that speaks for the rider, or for nobody when there is no token. */
export const request = (token?: string | null): AxiosInstance =>
  createTextClient(
    token
      ? {
          headers: {
            Authorization: `Bearer ${token}`,
            'Accept-Language': LanguageHelper.getCurrentLanguageCode(),
          },
        }
      : {},
  );

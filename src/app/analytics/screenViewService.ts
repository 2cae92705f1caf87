import { createHttpClient } from '@/api-client/agent/httpClient';
import { Constants } from '@/app/configuration/Constants';
import { ClientIdStore } from './ClientIdStore';

const http = createHttpClient({ timeout: 15_000 });

/** The platform's statistics of screens. A build without its address reports none. */
export const screenViewService = {
  /** Done as soon as the event is taken: no screen waits for the network. */
  async logEvent(name: string, params: Readonly<Record<string, string>>): Promise<void> {
    const address = Constants.SCREEN_VIEW_ADDRESS;
    if (!address) return;

    const clientId = await ClientIdStore.getId();
    void http.post(address, { client_id: clientId, events: [{ name, params }] }).catch(() => {});
  },
};

import type { AuthenticationSession } from './authenticationSession.types';

const LOOK_EVERY_MS = 50;

/** A window of its own, watched until it comes back to this page's origin or is closed. */
export const authenticationSession: AuthenticationSession = {
  getReturnAddress: (path) => `${window.location.origin}/${path}`,
  open: async (address, returnAddress) => {
    const page = window.open(address, '_blank', 'width=412,height=700');
    if (!page) return { type: 'blocked' };

    return new Promise((resolve) => {
      const timer = setInterval(() => {
        const url = readAddress(page);
        if (!page.closed && !url?.startsWith(returnAddress)) return;

        clearInterval(timer);
        page.close();
        resolve(url?.startsWith(returnAddress) ? { type: 'success', url } : { type: 'dismiss' });
      }, LOOK_EVERY_MS);
    });
  },
};

function readAddress(page: Window): string | undefined {
  try {
    return page.location.href;
  } catch {
    // Another origin's address can't be seen.
    return undefined;
  }
}

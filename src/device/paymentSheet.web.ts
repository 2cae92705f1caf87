import { backButton } from './backButton';
import { onFrameAddress } from './onFrameAddress.web';
import type { PaymentSheet, PaymentSheetFailure } from './paymentSheet.types';
import { getPlatformHost } from './platformHost.web';

const CLOSED: PaymentSheetFailure = { code: 'Canceled', message: 'The sheet was closed.' };
/** Keeps presses from the screen beneath, as a phone's sheet does. */
const BACKDROP_STYLE = 'position:fixed;inset:0;z-index:1000;background:#0008';
const FRAME_STYLE =
  'position:absolute;bottom:0;width:100%;height:60%;border:0;border-radius:16px 16px 0 0;background:white';

let clientSecret = '';

/** A page of the platform's stand-in, with a button for each way in which the sheet may end. */
export const paymentSheet: PaymentSheet = {
  start: async () => {},
  prepare: async (setup) => {
    clientSecret = setup.clientSecret;
    return undefined;
  },
  present: () =>
    new Promise((resolve) => {
      const backdrop = document.createElement('div');
      backdrop.style.cssText = BACKDROP_STYLE;
      const frame = document.createElement('iframe');
      frame.title = 'Payment sheet';
      frame.style.cssText = FRAME_STYLE;
      frame.src = `${getPlatformHost()}/outside/setup?clientSecret=${encodeURIComponent(clientSecret)}`;

      const close = (failure?: PaymentSheetFailure) => {
        stopListening();
        releaseBackButton();
        backdrop.remove();
        resolve(failure);
      };
      const stopListening = onFrameAddress((address) => {
        const outcome = new URL(address).searchParams.get('sheet');
        if (outcome === 'added') close();
        else if (outcome === 'closed') close(CLOSED);
        else if (outcome) close({ code: 'Failed', message: outcome });
      });
      const releaseBackButton = backButton.subscribe(() => {
        close(CLOSED);
        return true;
      });
      backdrop.append(frame);
      document.body.append(backdrop);
    }),
  resetCustomer: async () => {},
};

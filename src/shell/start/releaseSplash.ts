import { handleSilently } from '@/app/errors/handleSilently';
import { splashScreen } from '@/device/splashScreen';

/** The rider goes on with the version that runs. */
export const releaseSplash = (error: unknown): void => {
  handleSilently(error);
  splashScreen.hide();
};

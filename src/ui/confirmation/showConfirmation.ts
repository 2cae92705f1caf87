import { delay } from '@/domain/time/delay';
import { ConfirmationModalStore, type ConfirmationParams } from './ConfirmationModalStore';

const SHOWN_MS = 1500;

/** Confirms what the rider did. Await it to go on once the overlay has been told to close. */
export async function showConfirmation(params: Partial<ConfirmationParams>): Promise<void> {
  ConfirmationModalStore.setOpen(params);
  await delay(SHOWN_MS);
  ConfirmationModalStore.setClose();
}

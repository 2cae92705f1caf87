import { useRef } from 'react';
import { useDefaultRideOptions } from '@/app/booking/useDefaultRideOptions';
import { handleActionError } from '@/app/errors/handleActionError';
import type { Rider } from '@/domain/records/Rider';
import { useConfirmAndLeave } from '@/ui/confirmation/useConfirmAndLeave';

/** Saves what bookings start with, once for all presses of a form, and leaves the form. */
export function useSaveDefaults() {
  const { updateUser } = useDefaultRideOptions();
  const confirmAndLeave = useConfirmAndLeave();
  const isSaving = useRef(false);

  return async (defaults: Partial<Rider>, confirmation: string): Promise<void> => {
    if (isSaving.current) return;
    isSaving.current = true;
    try {
      await updateUser(defaults);
      await confirmAndLeave(confirmation);
    } catch (error) {
      handleActionError(error);
    } finally {
      isSaving.current = false;
    }
  };
}

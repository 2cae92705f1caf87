import { useRef, useState } from 'react';
import { useDefaultRideOptions } from '@/app/booking/useDefaultRideOptions';
import { handleActionError } from '@/app/errors/handleActionError';
import type { Rider } from '@/domain/records/Rider';
import { useConfirmAndLeave } from '@/ui/confirmation/useConfirmAndLeave';

/** Saves what bookings start with, once for all presses of a form, and leaves the form. */
export function useSaveDefaults() {
  const { updateUser } = useDefaultRideOptions();
  const confirmAndLeave = useConfirmAndLeave();
  const [isSaving, setIsSaving] = useState(false);
  const isBusy = useRef(false);

  const save = async (defaults: Partial<Rider>, confirmation: string): Promise<void> => {
    // A second press may come before the button shows that it is busy.
    if (isBusy.current) return;
    isBusy.current = true;
    setIsSaving(true);
    try {
      await updateUser(defaults);
      await confirmAndLeave(confirmation);
    } catch (error) {
      handleActionError(error);
    } finally {
      isBusy.current = false;
      setIsSaving(false);
    }
  };

  return { isSaving, save };
}

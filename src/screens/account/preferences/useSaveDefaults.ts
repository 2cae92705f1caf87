import { useDefaultRideOptions } from '@/app/booking/useDefaultRideOptions';
import type { Rider } from '@/domain/records/Rider';
import { useConfirmAndLeave } from '@/ui/confirmation/useConfirmAndLeave';
import { useAction } from '@/ui/state/useAction';

/** Saves what bookings start with, once for all presses of a form, and leaves the form. */
export function useSaveDefaults() {
  const { updateUser } = useDefaultRideOptions();
  const confirmAndLeave = useConfirmAndLeave();
  const { isRunning: isSaving, run: save } = useAction(
    async (defaults: Partial<Rider>, confirmation: string) => {
      await updateUser(defaults);
      await confirmAndLeave(confirmation);
    },
  );

  return { isSaving, save };
}

import { observer } from 'mobx-react-lite';
import { ConfirmationModal } from '@/ui/confirmation/ConfirmationModal';
import { ConfirmationModalStore } from '@/ui/confirmation/ConfirmationModalStore';

/** The one overlay that tells the rider what was done. */
export const Confirmation = observer(() => (
  <ConfirmationModal open={ConfirmationModalStore.open} {...ConfirmationModalStore.params} />
));

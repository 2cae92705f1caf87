import type { ComponentProps } from 'react';
import { DecisionGuard } from '@/ui/guards/DecisionGuard';
import { PrimaryButton } from './PrimaryButton';

/** The main action of a screen or sheet, where it spends money or a ticket, or agrees to something. */
export const DecisiveButton = (props: ComponentProps<typeof PrimaryButton>) => (
  <DecisionGuard>
    <PrimaryButton {...props} />
  </DecisionGuard>
);

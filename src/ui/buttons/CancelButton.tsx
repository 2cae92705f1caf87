import { DecisionGuard } from '@/ui/guards/DecisionGuard';
import { colors } from '@/ui/theme/colors';
import { AbstractButton, type ColoredButtonProps } from './AbstractButton';

/** The button of everything that removes, leaves or cancels. */
export const CancelButton = (props: ColoredButtonProps) => (
  <DecisionGuard>
    <AbstractButton {...props} textColor={colors.red70} backgroundColor={colors.red10} />
  </DecisionGuard>
);

import { AbstractButton, type ColoredButtonProps } from './AbstractButton';
import { colors } from '@/ui/theme/colors';

/** The button of everything that removes, leaves or cancels. */
export const CancelButton = (props: ColoredButtonProps) => (
  <AbstractButton {...props} textColor={colors.red70} backgroundColor={colors.red10} />
);

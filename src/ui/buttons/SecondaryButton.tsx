import { WebColors } from '@/ui/theme/WebColors';
import { AbstractButton, type ColoredButtonProps } from './AbstractButton';

/** The second action beside the main one. */
export const SecondaryButton = (props: ColoredButtonProps) => (
  <AbstractButton
    {...props}
    textColor={WebColors.interactiveHighContrast}
    backgroundColor={WebColors.interactiveLowContrast}
  />
);

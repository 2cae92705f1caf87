import type { ComponentProps } from 'react';
import { WebColors } from '@/ui/theme/WebColors';
import { AbstractButton, type ColoredButtonProps } from './AbstractButton';

type Props = ColoredButtonProps &
  Pick<ComponentProps<typeof AbstractButton>, 'style' | 'hint' | 'onPressFrom'>;

/** The main action of a screen. */
export const PrimaryButton = (props: Props) => (
  <AbstractButton
    {...props}
    textColor={WebColors.contentInvertedPrimary}
    backgroundColor={
      props.disabled ? WebColors.interactivePrimaryDisabled : WebColors.interactivePrimary
    }
  />
);

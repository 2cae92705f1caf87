import type { ComponentProps } from 'react';
import { WebColors } from '@/ui/theme/WebColors';
import { AbstractButton } from './AbstractButton';

type Props = Pick<
  ComponentProps<typeof AbstractButton>,
  | 'title'
  | 'subtitle'
  | 'onPress'
  | 'loading'
  | 'disabled'
  | 'shadow'
  | 'testID'
  | 'paddingHorizontal'
>;

/** The second action beside the main one. */
export const SecondaryButton = (props: Props) => (
  <AbstractButton
    {...props}
    textColor={WebColors.interactiveHighContrast}
    backgroundColor={WebColors.interactiveLowContrast}
  />
);

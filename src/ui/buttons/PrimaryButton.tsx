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
  | 'style'
  | 'hint'
>;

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

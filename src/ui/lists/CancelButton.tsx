import type { ComponentProps } from 'react';
import { AbstractButton } from '@/ui/buttons/AbstractButton';
import { colors } from '@/ui/theme/colors';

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

/** The button of everything that removes, leaves or cancels. */
export const CancelButton = (props: Props) => (
  <AbstractButton {...props} textColor={colors.red70} backgroundColor={colors.red10} />
);

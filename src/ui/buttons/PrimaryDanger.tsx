import { DecisionGuard } from '@/ui/guards/DecisionGuard';
import { colors } from '@/ui/theme/colors';
import { AbstractButton, type ColoredButtonProps } from './AbstractButton';

/** The main action of a screen, where it ends or deletes something. */
export const PrimaryDanger = (props: ColoredButtonProps) => (
  <DecisionGuard>
    <AbstractButton
      {...props}
      textColor={colors.textLight}
      backgroundColor={props.disabled ? colors.red30 : colors.red50}
    />
  </DecisionGuard>
);

import type { ComponentProps } from 'react';
import { textScale } from '@/device/textScale';
import { colors } from '@/ui/theme/colors';
import { lightColors } from '@/ui/theme/lightColors';
import { BASE_FONT_SIZE, FloatingLabelInput } from './FloatingLabelInput';

type InputProps = ComponentProps<typeof FloatingLabelInput>;

type Props = Omit<InputProps, ThemedProps | 'labelLift'> &
  Partial<Pick<InputProps, ThemedProps>> & {
    hasError?: boolean;
    /** Whether the rider's text size counts for the room under the floating label. */
    allowFontScaling?: boolean;
  };
type ThemedProps = 'textColor' | 'baseColor' | 'tintColor';

/** The text field in the app's colours. */
export const TextField = ({ hasError = false, allowFontScaling = true, ...inputProps }: Props) => {
  const scale = textScale.useTextScale();
  const labelLift = scale > 1 ? (allowFontScaling ? scale : 1) * BASE_FONT_SIZE * 0.45 : 0;

  return (
    <FloatingLabelInput
      textColor={colors.gray90}
      baseColor={lightColors.textSecondary}
      tintColor={hasError ? colors.red : colors.primaryColor}
      {...inputProps}
      labelLift={labelLift}
    />
  );
};

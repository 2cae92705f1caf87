import type { AlertButtonStyle } from '@/domain/enumerations/AlertButtonStyle';

export interface AlertButton {
  text: string;
  onPress?: () => void;
  style?: AlertButtonStyle;
}

export interface AlertOptions {
  /** Whether the back button or a tap outside closes the dialog. */
  cancelable?: boolean;
  /** Called when it was closed so, or when another alert took its place. */
  onDismiss?: () => void;
}

export interface AlertContent {
  title: string;
  message?: string;
  buttons?: AlertButton[];
  options?: AlertOptions;
}

export type ShowAlert = (
  title: string,
  message?: string,
  buttons?: AlertButton[],
  options?: AlertOptions,
) => void;

import type { AlertContent } from './alerts.types';

let open: AlertContent | null = null;
const listeners = new Set<() => void>();

/** A new alert takes the place of an open one. Whatever can wait asks here first. */
export const openAlert = {
  isThere: () => open !== null,

  /** Calls each time the rider has answered an alert that no other one had replaced. */
  onAnswered(listener: () => void): () => void {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
};

/** Gives the alert to show: the same, but it tells when the rider has answered. */
export function followAlert({ buttons, options, ...texts }: AlertContent): AlertContent {
  const answerWith = (answer?: () => void) => () => {
    answer?.();
    if (open !== alert) return;
    open = null;
    listeners.forEach((listener) => listener());
  };
  const alert: AlertContent = {
    ...texts,
    // The phone's own button, of which it wouldn't tell.
    buttons: (buttons ?? [{ text: 'OK' }]).map((button) => ({
      ...button,
      onPress: answerWith(button.onPress),
    })),
    options: { ...options, onDismiss: answerWith(options?.onDismiss) },
  };
  open = alert;
  return alert;
}

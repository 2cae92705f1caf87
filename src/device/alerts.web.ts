import type { AlertContent, ShowAlert } from './alerts.types';
import { followAlert } from './openAlert';

let shown: AlertContent | null = null;
const listeners = new Set<() => void>();

const publish = (alert: AlertContent | null) => {
  shown = alert;
  listeners.forEach((listener) => listener());
};

/** The browser has no dialog of the phone's kind: the alert is published here and drawn by the shell. */
export const publishedAlert = {
  get: () => shown,
  close: () => publish(null),
  /** Closes it without an answer. */
  dismiss() {
    const onDismiss = shown?.options?.onDismiss;
    publish(null);
    onDismiss?.();
  },
  subscribe(listener: () => void): () => void {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
};

// As on Android, a new alert takes the place of an open one.
export const showAlert: ShowAlert = (title, message, buttons, options) =>
  publish(followAlert({ title, message, buttons, options }));

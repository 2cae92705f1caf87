import { useEffect, useSyncExternalStore } from 'react';
import { publishedAlert } from '@/device/alerts.web';
import { backButton } from '@/device/backButton';
import { AlertDialog } from './AlertDialog';

/** Draws what the phone would show as its own dialog. */
export const PublishedAlert = () => {
  const alert = useSyncExternalStore(publishedAlert.subscribe, publishedAlert.get);
  const isCancelable = alert?.options?.cancelable ?? false;

  useEffect(() => {
    if (!alert) return;

    // An open dialog keeps the back button from everything beneath it.
    return backButton.subscribe(() => {
      if (isCancelable) publishedAlert.close();
      return true;
    });
  }, [alert, isCancelable]);

  // The phone's own dialog gives the focus back when it closes.
  useEffect(() => {
    if (!alert) return;

    const focused = document.activeElement as HTMLElement | null;
    return () => {
      if (document.activeElement === document.body) focused?.focus();
    };
  }, [alert]);

  if (!alert) return null;

  const { title, message, buttons } = alert;
  return (
    <AlertDialog
      title={title}
      message={message}
      buttons={buttons}
      onClose={publishedAlert.close}
      onPressOutside={isCancelable ? publishedAlert.close : undefined}
    />
  );
};

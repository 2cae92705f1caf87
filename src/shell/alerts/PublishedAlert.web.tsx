import { useSyncExternalStore } from 'react';
import { publishedAlert } from '@/device/alerts.web';
import { AlertDialog } from './AlertDialog';

/** Draws what the phone would show as its own dialog. */
export const PublishedAlert = () => {
  const alert = useSyncExternalStore(publishedAlert.subscribe, publishedAlert.get);
  if (!alert) return null;

  const { title, message, buttons, options } = alert;
  return (
    <AlertDialog
      title={title}
      message={message}
      buttons={buttons}
      onClose={publishedAlert.close}
      onPressOutside={options?.cancelable ? publishedAlert.close : undefined}
    />
  );
};

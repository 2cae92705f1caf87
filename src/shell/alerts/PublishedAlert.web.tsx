import { useEffect, useLayoutEffect, useRef, useSyncExternalStore } from 'react';
import { Modal } from 'react-native';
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

  // The phone's own dialog takes the focus, and gives it back when it closes.
  const focused = useRef<Element | null>(null);
  useLayoutEffect(() => {
    if (alert) focused.current = document.activeElement;
  }, [alert]);
  useEffect(() => {
    if (!alert) return;
    return () => {
      if (document.activeElement === document.body) (focused.current as HTMLElement).focus();
    };
  }, [alert]);

  if (!alert) return null;

  const { title, message, buttons } = alert;
  return (
    <Modal transparent>
      <AlertDialog
        title={title}
        message={message}
        buttons={buttons}
        onClose={publishedAlert.close}
        onPressOutside={isCancelable ? publishedAlert.close : undefined}
      />
    </Modal>
  );
};

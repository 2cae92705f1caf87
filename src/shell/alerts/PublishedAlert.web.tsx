import { useEffect, useRef, useSyncExternalStore } from 'react';
import { Modal, type View } from 'react-native';
import { publishedAlert } from '@/device/alerts.web';
import { backButton } from '@/device/backButton';
import { screenReader } from '@/device/screenReader';
import { AlertDialog } from './AlertDialog';

/** Draws what the phone would show as its own dialog. */
export const PublishedAlert = () => {
  const alert = useSyncExternalStore(publishedAlert.subscribe, publishedAlert.get);
  const isCancelable = alert?.options?.cancelable ?? false;

  useEffect(() => {
    if (!alert) return;

    // An open dialog keeps the back button from everything beneath it.
    return backButton.subscribe(() => {
      if (isCancelable) publishedAlert.dismiss();
      return true;
    });
  }, [alert, isCancelable]);

  // The phone's own dialog takes the focus, and gives it back when it closes. The button that led to
  // it may have lost the focus before, while it was at work.
  const dialog = useRef<View>(null);
  const lastFocused = useRef<HTMLElement>(null);
  useEffect(() => {
    if (alert) {
      screenReader.focus(dialog.current);
      return () => {
        if (document.activeElement === document.body) lastFocused.current?.focus();
      };
    }
    const remember = ({ target }: FocusEvent) => {
      lastFocused.current = target as HTMLElement;
    };
    document.addEventListener('focusin', remember);
    return () => document.removeEventListener('focusin', remember);
  }, [alert]);

  if (!alert) return null;

  const { title, message, buttons } = alert;
  return (
    <Modal transparent>
      <AlertDialog
        ref={dialog}
        title={title}
        message={message}
        buttons={buttons}
        onClose={publishedAlert.close}
        onPressOutside={isCancelable ? publishedAlert.dismiss : undefined}
      />
    </Modal>
  );
};

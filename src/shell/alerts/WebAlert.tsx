import { observer } from 'mobx-react-lite';
import { WebAlertStore } from '@/app/alerts/WebAlertStore';
import { AlertDialog } from './AlertDialog';

/** The pending alert where the app is a web page. On the phone there never is one. */
export const WebAlert = observer(() => {
  const { showAlert, title, message, buttons, clearAlert } = WebAlertStore;
  if (!showAlert) return null;

  return <AlertDialog title={title} message={message} buttons={buttons} onClose={clearAlert} />;
});

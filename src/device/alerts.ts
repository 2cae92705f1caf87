import { Alert, AppState } from 'react-native';
import type { ShowAlert } from './alerts.types';
import { onReturn } from './appState';
import { followAlert } from './openAlert';

/**
 * React Native loses an alert that comes up while another app covers this one, and nobody would hear of
 * a ride or a payment that failed: it waits until the rider is back.
 */
export const showAlert: ShowAlert = (title, message, buttons, options) => {
  const alert = followAlert({ title, message, buttons, options });
  const show = () => Alert.alert(title, message, alert.buttons, alert.options);
  if (AppState.currentState !== 'background') {
    show();
    return;
  }
  const stopWaiting = onReturn(() => {
    stopWaiting();
    show();
  });
};

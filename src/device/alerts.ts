import { Alert, AppState } from 'react-native';
import type { ShowAlert } from './alerts.types';
import { onReturn } from './appState';

/**
 * React Native loses an alert that comes up while another app covers this one, and nobody would hear of
 * a ride or a payment that failed: it waits until the rider is back.
 */
export const showAlert: ShowAlert = (...alert) => {
  if (AppState.currentState !== 'background') {
    Alert.alert(...alert);
    return;
  }
  const stopWaiting = onReturn(() => {
    stopWaiting();
    Alert.alert(...alert);
  });
};

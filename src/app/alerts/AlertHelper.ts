import { showAlert } from '@/device/alerts';
import type { AlertButton, AlertOptions } from '@/device/alerts.types';
import { OS } from '@/device/os';
import { OsType } from '@/domain/enumerations/OsType';
import { WebAlertStore } from './WebAlertStore';

export class AlertHelper {
  /** Returns at once; the rider's answer comes through the pressed button's `onPress`. */
  static alert(
    title: string,
    message?: string,
    buttons?: AlertButton[],
    options?: AlertOptions,
  ): void {
    if (OS === OsType.Web) WebAlertStore.setAlert(title, message, buttons);
    else showAlert(title, message, buttons, options);
  }
}

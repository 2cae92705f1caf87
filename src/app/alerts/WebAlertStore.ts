import { makeAutoObservable } from 'mobx';
import type { AlertButton } from '@/device/alerts.types';

/** Where the app is a web page, its pending alert waits here for `WebAlert` to draw it. */
export class WebAlertStoreClass {
  showAlert = false;
  title: string | undefined = undefined;
  message: string | undefined = undefined;
  buttons: AlertButton[] | undefined = undefined;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  setAlert(title: string, message?: string, buttons?: AlertButton[]): void {
    this.showAlert = true;
    this.title = title;
    this.message = message;
    this.buttons = buttons;
  }

  clearAlert(): void {
    this.showAlert = false;
    this.title = undefined;
    this.message = undefined;
    this.buttons = undefined;
  }
}

export const WebAlertStore = new WebAlertStoreClass();

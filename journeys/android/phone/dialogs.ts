import type { Facility } from './Engine';
import { callback, method, object } from './native';

export interface Alert {
  title?: string;
  message?: string;
  /** By its text. */
  press(button: string): void;
}

const BUTTONS = { buttonPositive: -1, buttonNegative: -2, buttonNeutral: -3 };

/** Dialogs of the phone: alerts. */
export const dialogs: Facility = (phone) => ({
  RNCDatePicker: {},
  RNCTimePicker: {},
  RNCMaterialDatePicker: {},
  RNCMaterialTimePicker: {},
  DialogManagerAndroid: {
    getConstants: method([], () => ({
      ...{ buttonClicked: 'buttonClicked', dismissed: 'dismissed' },
      ...BUTTONS,
    })),
    showAlert: method([object, callback, callback], (config, _, act) => {
      const press = (button: string) => {
        const [, key] = Object.entries(BUTTONS).find(([name]) => config[name] === button)!;
        phone.alerts = phone.alerts.filter((other) => other !== alert);
        act('buttonClicked', key);
      };
      const alert: Alert = { ...config, press };
      phone.alerts.push(alert);
    }),
  },
});

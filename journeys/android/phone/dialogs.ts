import { DateTime } from '@/domain/time/DateTime';
import type { AndroidPhone } from './AndroidPhone';
import type { Facility } from './Engine';
import { callback, maybe, method, number, promise, record, text } from './native';

export interface Alert {
  title?: string;
  /** Dialogs that aren't alerts have none. */
  message?: string;
  /** Null closes it. */
  answer(answer: string | null): void;
}

/** Opens a dialog, and waits for what the rider answers. */
export const ask = (
  phone: AndroidPhone,
  texts: Pick<Alert, 'title' | 'message'>,
  isOffered: (answer: string) => boolean,
): Promise<string | null> =>
  new Promise((resolve) => {
    const alert: Alert = {
      ...texts,
      answer(answer) {
        if (answer !== null && !isOffered(answer)) {
          throw new Error(`"${texts.title}" doesn't offer "${answer}".`);
        }
        phone.alerts = phone.alerts.filter((other) => other !== alert);
        resolve(answer);
      },
    };
    phone.alerts.push(alert);
  });

/** Alerts, and the dialogs of `@react-native-community/datetimepicker`. */
export const dialogs: Facility = (phone) => ({
  DialogManagerAndroid: {
    getConstants: method([], () => ({
      ...{ buttonClicked: 'buttonClicked', dismissed: 'dismissed' },
      ...BUTTONS,
    })),
    showAlert: method(
      [alert, callback, callback],
      async ({ title, message, ...texts }, _, tell) => {
        if (phone.otherApp) {
          phone.failures.push(new Error(`The alert "${title}" is lost behind another app.`));
          return;
        }
        // It takes the place of the one before.
        phone.alerts.find((open) => open.message !== undefined)?.answer(null);

        const find = (button: string) => BUTTON_NAMES.find((name) => texts[name] === button);
        const answer = await ask(phone, { title, message }, (button) => !!find(button));
        if (answer === null) tell('dismissed');
        else tell('buttonClicked', BUTTONS[find(answer)!]);
      },
    ),
  },
  RNCDatePicker: { open: pick(phone, 'Date') },
  RNCTimePicker: { open: pick(phone, 'Time') },
  RNCMaterialDatePicker: {},
  RNCMaterialTimePicker: {},
});

const BUTTONS = { buttonPositive: -1, buttonNegative: -2, buttonNeutral: -3 };
const BUTTON_NAMES = Object.keys(BUTTONS) as (keyof typeof BUTTONS)[];
const alert = record({
  title: text,
  message: text,
  buttonPositive: text,
  buttonNegative: text,
  buttonNeutral: text,
});

/** The rider changes one half of a moment on the clock of `timeZoneName`. The other half stays. */
const pick = (phone: AndroidPhone, half: 'Date' | 'Time') =>
  promise([moment], async ({ value, timeZoneName, minimumDate, maximumDate }) => {
    // An open dialog shows the new value, and nobody answers this call.
    if (phone.alerts.some(({ title }) => title === half)) return new Promise(() => {});

    const zone = DateTime.tz.zone(timeZoneName ?? '')?.name ?? DateTime.tz.guess();
    const [day, time] = DateTime.tz(value, zone).format('YYYY-MM-DD HH:mm').split(' ');
    const change = (answer: string) =>
      DateTime.tz(half === 'Date' ? `${answer} ${time}` : `${day} ${answer}`, zone);
    const answer = await ask(phone, { title: half }, (wanted) => {
      const isEarly = minimumDate && change(wanted).isBefore(minimumDate, 'day');
      return !isEarly && !(maximumDate && change(wanted).isAfter(maximumDate, 'day'));
    });
    if (answer === null) return { action: 'dismissedAction' };
    const picked = change(answer);
    return {
      action: half === 'Date' ? 'dateSetAction' : 'timeSetAction',
      timestamp: picked.valueOf(),
      utcOffset: picked.utcOffset(),
    };
  });

const moment = record({
  value: number,
  timeZoneName: maybe(text),
  minimumDate: maybe(number),
  maximumDate: maybe(number),
});

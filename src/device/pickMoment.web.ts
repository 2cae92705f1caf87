import { DateTime } from '@/domain/time/DateTime';
import { backButton } from './backButton';
import type { PickMoment } from './pickMoment.types';

const DATE = 'YYYY-MM-DD';
const TIME = 'HH:mm';

/** A plain dialog around the browser's own input for dates and times. */
export const pickMoment: PickMoment = ({ mode, value, minimum, maximum, timezone }) => {
  const onClock = (moment: Date) => (timezone ? DateTime.tz(moment, timezone) : DateTime(moment));
  const fromClock = (text: string) => (timezone ? DateTime.tz(text, timezone) : DateTime(text));
  const format = mode === 'date' ? DATE : TIME;

  const dialog = document.createElement('dialog');
  dialog.innerHTML = `
    <form method="dialog">
      <input type="${mode}" required data-testid="${mode}Picker" aria-label="${mode}">
      <menu><button value="" formnovalidate>Cancel</button><button value="ok">OK</button></menu>
    </form>
    <style>
      dialog { border: 0; border-radius: 16px; padding: 24px; font: 16px sans-serif }
      dialog::backdrop { background: rgba(0, 0, 0, 0.5) }
      dialog input { font: inherit; font-size: 20px; min-height: 48px; width: 220px }
      dialog menu { display: flex; justify-content: end; gap: 8px; margin: 16px 0 0; padding: 0 }
      dialog button { all: unset; min-width: 48px; padding: 14px 8px; text-align: center;
        color: #0062ff; font-weight: bold; cursor: pointer }
      dialog button:focus-visible { outline: 2px solid }
    </style>`;
  const input = dialog.querySelector('input')!;
  input.value = onClock(value).format(format);
  if (mode === 'date') {
    if (minimum) input.min = onClock(minimum).format(DATE);
    if (maximum) input.max = onClock(maximum).format(DATE);
  }
  // The dialog, not the screen under it, takes the back button.
  const stopListening = backButton.subscribe(() => {
    dialog.close();
    return true;
  });

  document.body.append(dialog);
  dialog.showModal();
  return new Promise((resolve) =>
    dialog.addEventListener('close', () => {
      dialog.remove();
      stopListening();
      if (dialog.returnValue !== 'ok') return resolve(undefined);

      const [date, time] =
        mode === 'date'
          ? [input.value, onClock(value).format(TIME)]
          : [onClock(value).format(DATE), input.value];
      resolve(fromClock(`${date} ${time}`).toDate());
    }),
  );
};

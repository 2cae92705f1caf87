import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { handleError } from '@/app/errors/handleError';
import { st } from '@/app/texts/st';
import { getTimeFormat } from '@/app/time/getTimeFormat';
import { formatTimeAccordingToOrg, getTimezones } from '@/app/time/organizationTime';
import { pickMoment } from '@/device/pickMoment';
import { DateTime } from '@/domain/time/DateTime';
import { DateTimePickerMode } from './DateTimePickerMode';
import { DateTimeRow } from './DateTimeRow';

interface Props {
  value?: DateTime;
  /** Receives each new value as picked; whether it fits the bounds is the caller's to check. */
  onChange: (value: DateTime) => void;
  minDate?: DateTime;
  maxDate?: DateTime;
  /** Which rows show; both, when missing. */
  mode?: DateTimePickerMode;
  overrideTimeLabel?: string;
  disabled?: boolean;
  /** Whether the rider sets the organisation's time instead of their phone's. */
  useOrgTimezone?: boolean;
}

const texts = st.components.dateTimePicker;
const timeTexts = st.components.scheduleEstimate;

/** A row for the date and one for the time; each opens the phone's own dialog. */
export const DateTimePicker = observer(
  ({
    value,
    onChange,
    minDate,
    maxDate,
    mode = DateTimePickerMode.DateTime,
    overrideTimeLabel,
    disabled = false,
    useOrgTimezone = false,
  }: Props) => {
    // One clock for the rows, the dialogs and the result: else a time could land on another day.
    const timezone = useOrgTimezone ? getTimezones().orgTimezone : undefined;
    const onClock = (moment: DateTime | Date) =>
      timezone ? DateTime(moment).tz(timezone) : DateTime(moment).local();

    const pick = async (dialog: 'date' | 'time') => {
      const current = onClock(value ?? DateTime());
      const answer = await pickMoment({
        mode: dialog,
        value: current.toDate(),
        minimum: minDate?.toDate(),
        maximum: maxDate?.toDate(),
        timezone,
      });
      if (!answer) return;

      const picked = onClock(answer);
      const day = dialog === 'date' ? picked : current;
      const time = dialog === 'time' ? picked : current;
      onChange(
        day.clone().set({ hour: time.hour(), minute: time.minute(), second: 0, millisecond: 0 }),
      );
    };
    const open = (dialog: 'date' | 'time') => pick(dialog).catch((error) => handleError({ error }));

    const formatTime = (moment: DateTime, timeFormat: string) =>
      useOrgTimezone
        ? formatTimeAccordingToOrg({ value: onClock(moment), timeFormat })
        : onClock(moment).format(timeFormat);

    return (
      <View>
        {mode !== DateTimePickerMode.Time && (
          <DateTimeRow
            label={texts.date()}
            text={value ? onClock(value).format('ddd, ll') : texts.select()}
            disabled={disabled}
            onPress={() => open('date')}
          />
        )}
        {mode !== DateTimePickerMode.Date && (
          <DateTimeRow
            label={overrideTimeLabel ?? texts.time()}
            text={value && formatTime(value, getTimeFormat())}
            spokenText={
              value
                ? timeTexts.accessibleTimeHint({ time: formatTime(value, 'HH:mm') })
                : timeTexts.accessibleEmptyTimeHint()
            }
            disabled={disabled}
            onPress={() => open('time')}
          />
        )}
      </View>
    );
  },
);

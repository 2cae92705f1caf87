import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { DateTime } from '@/domain/time/DateTime';
import type { PickMoment } from './pickMoment.types';

/**
 * The dialog is told how far the zone is from UTC, not its name: the phone's own zone data may be years old, and
 * riders would book an hour late.
 */
export const pickMoment: PickMoment = ({ mode, value, minimum, maximum, timezone }) =>
  new Promise((resolve, reject) => {
    const offset = timezone && DateTime(value).tz(timezone).format('Z');
    // The time that the rider has read there, also for a day beyond a change of the zone's clocks.
    const toZone = (picked: Date) =>
      timezone && offset ? DateTime(picked).utcOffset(offset).tz(timezone, true).toDate() : picked;

    // Else the dialog might begin or end a day off.
    const toDialog = (bound?: Date) =>
      bound && timezone && offset
        ? DateTime(bound).tz(timezone).utcOffset(offset, true).toDate()
        : bound;

    DateTimePickerAndroid.open({
      mode,
      value,
      minimumDate: toDialog(minimum),
      maximumDate: toDialog(maximum),
      timeZoneName: offset && `GMT${offset}`,
      testID: `${mode}Picker`,
      onValueChange: (_, picked) => resolve(toZone(picked)),
      onDismiss: () => resolve(undefined),
      onError: reject,
    });
  });

import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import type { PickMoment } from './pickMoment.types';

export const pickMoment: PickMoment = ({ mode, value, minimum, maximum, timezone }) =>
  new Promise((resolve, reject) =>
    DateTimePickerAndroid.open({
      mode,
      value,
      minimumDate: minimum,
      maximumDate: maximum,
      timeZoneName: timezone,
      testID: `${mode}Picker`,
      onValueChange: (_, picked) => resolve(picked),
      onDismiss: () => resolve(undefined),
      onError: reject,
    }),
  );

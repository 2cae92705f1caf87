/*
 * Opens the picker screens from fields that only look like text inputs, and shows what comes back.
 * A press navigates with the current value and a state setter as parameters; the screen hands its
 * result to that setter, and the field then renders it. The date picker and the favorite selector
 * at the end work in place, without navigation.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { ScreenName } from '@/app/navigation/ScreenName';
import { FavoriteLocationType } from '@/domain/enumerations/FavoriteLocationType';
import { DateTime } from '@/domain/time/DateTime';
import { FavoriteTypeSelector } from '@/screens/account/favorites/FavoriteTypeSelector';
import { FakeTextField } from '@/ui/fields/FakeTextField';
import { DateTimePicker } from '@/ui/pickers/DateTimePicker';

/**
 * Value and label are the same text, so the fields can show the stored values without looking up a
 * label.
 */
const CHOICES = ['Wheelchair', 'Walker', 'Service animal', 'Child seat'].map((label) => ({
  value: label,
  label,
}));
/**
 * Also fixes the type of the address state, so a result needs these same fields.
 */
const ADDRESS = { version: 1, country: 'US', address1: '', address2: '', city: '', zip: '' };

export const PickersSection = () => {
  const navigation = useNavigation();
  const [single, setSingle] = useState<string>();
  // Joined for display: 'Walker' and 'Child seat' become "Walker, Child seat", and no choice gives
  // an empty text.
  const [several, setSeveral] = useState<string[]>([]);
  // Shared by the modal and the picker in place, so a moment chosen in one shows in the other. It
  // is undefined at first, hence the optional call to format.
  const [moment, setMoment] = useState<DateTime>();
  const [address, setAddress] = useState(ADDRESS);
  const [favorite, setFavorite] = useState<FavoriteLocationType>(FavoriteLocationType.Home);

  return (
    <>
      <FakeTextField
        label="One choice"
        value={single}
        onPress={() =>
          navigation.navigate(ScreenName.SingleChoiceModal, {
            title: 'One choice',
            hint: 'We tell your driver.',
            choices: CHOICES,
            selected: single,
            onSubmit: setSingle,
          })
        }
      />
      <FakeTextField
        label="Several choices"
        value={several.join(', ')}
        onPress={() =>
          navigation.navigate(ScreenName.MultipleChoiceModal, {
            title: 'Several choices',
            choices: CHOICES,
            selected: several,
            onSubmit: setSeveral,
          })
        }
      />
      <FakeTextField
        label="Date and time"
        value={moment?.format('lll')}
        onPress={() =>
          navigation.navigate(ScreenName.DatetimeModal, {
            title: 'Date and time',
            hint: 'When do you want to ride?',
            initialMoment: moment,
            onSubmit: setMoment,
          })
        }
      />
      <FakeTextField
        label="Address"
        value={address.address1}
        onPress={() =>
          navigation.navigate(ScreenName.Address, {
            title: 'Address',
            value: address,
            onChange: setAddress,
          })
        }
      />
      <DateTimePicker value={moment} onChange={setMoment} useOrgTimezone />
      <FavoriteTypeSelector selected={favorite} onPress={setFavorite} />
    </>
  );
};

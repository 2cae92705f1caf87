import { st } from '@/app/texts/st';
import { DateTime } from '@/domain/time/DateTime';
import { DateTimePicker } from '@/ui/pickers/DateTimePicker';

interface Props {
  ts: number;
  minDate: DateTime;
  onChange: (date: DateTime) => void;
}

export const SelectTripDateField = ({ ts, minDate, onChange }: Props) => (
  <DateTimePicker
    value={DateTime.unix(ts)}
    minDate={minDate}
    onChange={onChange}
    overrideTimeLabel={st.components.dateTimePicker.time()}
    useOrgTimezone
  />
);

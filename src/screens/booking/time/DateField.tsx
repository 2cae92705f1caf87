import { getTimezones } from '@/app/time/organizationTime';
import { DateTime } from '@/domain/time/DateTime';
import { DateTimePicker } from '@/ui/pickers/DateTimePicker';
import { Text } from '@/ui/text/Text';
import { getSpringForwardHint } from './daylightSaving';

interface Props {
  ts: number;
  onChange: (date: DateTime) => void;
}

/** Any time from now on. */
export const DateField = ({ ts, onChange }: Props) => {
  const hint = getSpringForwardHint(ts, getTimezones().orgTimezone);
  return (
    <>
      <DateTimePicker
        value={DateTime.unix(ts)}
        minDate={DateTime()}
        onChange={onChange}
        useOrgTimezone
      />
      {hint && <Text variant="smNegative">{hint}</Text>}
    </>
  );
};

import { DateTime } from '@/domain/time/DateTime';
import { DateTimePicker } from '@/ui/pickers/DateTimePicker';
import { DstSprintForwardHint } from './DstSprintForwardHint';

interface Props {
  ts: number;
  minDate: DateTime;
  onChange: (date: DateTime) => void;
}

export const DateField = ({ ts, minDate, onChange }: Props) => (
  <>
    <DateTimePicker
      value={DateTime.unix(ts)}
      minDate={minDate}
      onChange={onChange}
      useOrgTimezone
    />
    <DstSprintForwardHint ts={ts} />
  </>
);

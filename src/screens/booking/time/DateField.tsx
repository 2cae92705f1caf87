import { DateTime } from '@/domain/time/DateTime';
import { DateTimePicker } from '@/ui/pickers/DateTimePicker';
import { DstSprintForwardHint } from './DstSprintForwardHint';

interface Props {
  ts: number;
  onChange: (date: DateTime) => void;
}

/** Any time from now on. */
export const DateField = ({ ts, onChange }: Props) => (
  <>
    <DateTimePicker
      value={DateTime.unix(ts)}
      minDate={DateTime()}
      onChange={onChange}
      useOrgTimezone
    />
    <DstSprintForwardHint ts={ts} />
  </>
);

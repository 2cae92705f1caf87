import { Text } from '@/ui/text/Text';
import { useDSTCheck } from './useDSTCheck';

/** Tells which hour is skipped when the time lies close to it. */
export const DstSprintForwardHint = ({ ts }: { ts: number }) => {
  const hint = useDSTCheck()(ts);
  return hint ? <Text variant="smNegative">{hint}</Text> : null;
};

import { Text } from '@/ui/text/Text';

/** The hint under a field. Screen readers hear it with the field itself. */
export const FieldHint = ({ hint, id }: { hint?: string; id?: string }) =>
  hint ? (
    <Text variant="secondary" s14 mb4 id={id} aria-hidden>
      {hint}
    </Text>
  ) : null;

import { Text } from '@/ui/text/Text';

export const FieldRequiredIndicator = () => (
  <Text variant="negative" pl6 aria-hidden>
    *
  </Text>
);

import type { PropsWithChildren } from 'react';
import { Text } from '@/ui/text/Text';

/** The label beside or above a control, which says it itself to screen readers. */
export const InputLabel = ({ id, children }: PropsWithChildren<{ id?: string }>) => (
  <Text variant="secondary" pb4 mr2 id={id} aria-hidden>
    {children}
  </Text>
);

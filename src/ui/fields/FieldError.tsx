import { useEffect, useRef } from 'react';
import { screenReader } from '@/device/screenReader';
import { Text } from '@/ui/text/Text';

interface Props {
  error?: string;
  /** The error stays hidden until the rider has been at the field. */
  touched?: boolean;
  id?: string;
}

/** What is wrong with a field, told to screen readers as soon as it shows. */
export const FieldError = ({ error, touched, id }: Props) =>
  touched && error ? <ErrorText id={id} error={error} /> : null;

const ErrorText = ({ error, id }: { error: string; id?: string }) => {
  // A phone's live region tells only what changes in it later.
  const first = useRef(error);
  useEffect(() => screenReader.announceAlert(first.current), []);

  return (
    <Text
      variant="negative"
      s14
      id={id}
      accessible={false}
      accessibilityRole="alert"
      aria-live="assertive"
    >
      {error}
    </Text>
  );
};

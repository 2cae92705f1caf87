import { Text } from '@/ui/text/Text';

interface Props {
  error?: string;
  /** The error stays hidden until the rider has been at the field. */
  touched?: boolean;
  id?: string;
}

/** What is wrong with a field, told to screen readers as soon as it shows. */
export const FieldError = ({ error, touched, id }: Props) =>
  touched && error ? (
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
  ) : null;

import { render, screen } from '@testing-library/react-native';
import { FormTextField } from './FormTextField';

const error = 'Enter your name.';

test('an error shows once the rider has been at the field; a screen reader hears it at once', () => {
  const field = (
    <FormTextField fieldKey="name" label="Name" value="" hint="As on your card" error={error} />
  );
  render(field);
  expect(screen.queryByText(error)).toBeNull();
  expect(screen.getByTestId('name')).toHaveProp('accessibilityHint', error);

  render(<FormTextField fieldKey="name" label="Name" value="" error={error} touched />);
  expect(screen.getByText(error)).toHaveProp('accessibilityRole', 'alert');
});

/**
 * Properties for browsers alone, as in `<TextInput {...browserProps({ role: 'combobox' })} />`. Android takes
 * them otherwise: a role can take a field's text from a screen reader, and `focusable` decides about presses.
 */
export const browserProps = (_: object): object => ({});

interface Props {
  onPress: () => void;
  label?: string;
  /** The keyboard-accessory identifier of the text input that it serves. */
  nativeID: string;
}

/** The bar that closes an iPhone's keyboard. Android's closes with the back button. */
export const IosAboveKeyboardAccessoryView = (_props: Props) => null;

import type { ComponentProps } from 'react';
import { browserProps } from '@/device/browserProps';
import type { SearchFieldType } from '../SearchFieldType';
import type { KeyPress } from '../TripSearch';
import { AutoSuggestTextInput } from './AutoSuggestTextInput';

type Props = Pick<
  ComponentProps<typeof AutoSuggestTextInput>,
  | 'accessibilityLabel'
  | 'ariaActivedescendant'
  | 'containerStyle'
  | 'error'
  | 'placeholder'
  | 'selected'
  | 'testID'
  | 'value'
> & {
  fieldType: SearchFieldType;
  handleChangeText: (text: string) => void;
  handleOnFocus: (type: SearchFieldType) => void;
  handleKeyPress: (event: KeyPress, type: SearchFieldType) => void;
  handleOnPress: () => void;
};

/** One end of the trip. */
export const SearchLocationInput = ({
  accessibilityLabel,
  fieldType,
  handleChangeText,
  handleOnFocus,
  handleKeyPress,
  handleOnPress,
  ...inputProps
}: Props) => (
  <AutoSuggestTextInput
    {...inputProps}
    {...browserProps({ role: 'combobox' })}
    aria-label={accessibilityLabel}
    onChangeText={handleChangeText}
    onFocus={() => handleOnFocus(fieldType)}
    onKeyPress={(event) => handleKeyPress(event, fieldType)}
    onPressIn={handleOnPress}
  />
);

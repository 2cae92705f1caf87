import type { ScreenName } from '@/app/navigation/ScreenName';
import type { DateTime } from '@/domain/time/DateTime';
import type { Choice } from '@/ui/fields/Choice';
import type { AddressInputProps } from './AddressInput';
import type { DateTimePickerMode } from './DateTimePickerMode';

/**
 * What each picker screen is given. It edits a copy, which the callback receives when the rider
 * presses Done; leaving the screen in any other way hands nothing back.
 */
export type PickerRoutes = {
  [ScreenName.Address]: AddressInputProps & {
    error?: string;
    hint?: string;
    title?: string;
  };
  [ScreenName.SingleChoiceModal]: {
    choices: Choice[];
    /** The first choice, when missing. */
    selected?: string;
    onSubmit: (value: string) => void;
    hint?: string;
    title?: string;
  };
  [ScreenName.MultipleChoiceModal]: {
    choices: Choice[];
    selected: string[];
    onSubmit: (values: string[]) => void;
    disabled?: boolean;
    hint?: string;
    title?: string;
  };
  [ScreenName.DatetimeModal]: {
    /** Now, when missing. */
    initialMoment?: DateTime;
    mode?: DateTimePickerMode;
    onSubmit: (moment: DateTime) => void;
    hint?: string;
    title?: string;
  };
};

declare global {
  namespace ReactNavigation {
    // eslint-disable-next-line @typescript-eslint/no-empty-object-type -- Only an interface can add to the list.
    interface RootParamList extends PickerRoutes {}
  }
}

import type { StackScreenProps } from '@react-navigation/stack';
import type { PickerRoutes } from './PickerRoutes';

export type PickerScreenProps<Name extends keyof PickerRoutes> = StackScreenProps<
  PickerRoutes,
  Name
>;

/** What the view of a picker is given: the route's parameters and the way back. */
export type PickerViewProps<Name extends keyof PickerRoutes> = Omit<PickerRoutes[Name], 'title'> & {
  onDismiss: () => void;
};

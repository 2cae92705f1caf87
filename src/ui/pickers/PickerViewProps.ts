import type { PickerRoutes } from './PickerRoutes';

/** What the view of a picker is given: the route's parameters and the way back. */
export type PickerViewProps<Name extends keyof PickerRoutes> = Omit<PickerRoutes[Name], 'title'> & {
  onDismiss: () => void;
};

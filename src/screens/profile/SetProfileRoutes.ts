import type { ScreenName } from '@/app/navigation/ScreenName';

export type SetProfileRoutes = {
  [ScreenName.SetProfile]: {
    /** The rider must complete the profile and can't go back. */
    isOnboarding?: boolean;
    /** Called once the profile is saved. */
    onDone?: () => void;
    /** Whether the form lists what is missing as soon as it shows. */
    displayErrors?: boolean;
  };
};

/*
 * Connects the host choice with navigation: once the host has changed, the parent navigator starts
 * over at the login.
 */
import { useNavigation } from '@react-navigation/native';
import { NavigationStateHelper } from '@/app/navigation/NavigationStateHelper';
import type { NoParams } from '@/app/navigation/NoParams';
import type { ScreenName } from '@/app/navigation/ScreenName';
import { DeveloperHostSelectView } from './DeveloperHostSelectView';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.DeveloperHostSelect]: NoParams;
    }
  }
}

/**
 * Resets the parent, not the stack this screen is in, so no step back leads here. Without a parent
 * nothing happens.
 */
export const DeveloperHostSelect = () => {
  const navigation = useNavigation();
  return (
    <DeveloperHostSelectView
      handleNavigateRootLogin={() =>
        navigation
          .getParent()
          ?.reset({ index: 0, routes: [NavigationStateHelper.getRootLoginRoutes()] })
      }
    />
  );
};

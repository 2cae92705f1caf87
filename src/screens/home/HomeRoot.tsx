/*
 * Registers the home route's params and renders the home view with navigation callbacks that
 * dispatch a navigate action by screen name.
 */
import { CommonActions, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import type { NoParams } from '@/app/navigation/NoParams';
import type { ScreenName } from '@/app/navigation/ScreenName';
import { buildHomeNavigation } from './HomeNavigation';
import { HomeRootView } from './HomeRootView';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.RootHome]: NoParams;
    }
  }
}

/** Where a signed-in rider lands. */
export const HomeRoot = () => {
  const { dispatch } = useNavigation();
  // The initializer runs once per mount, so the view gets the same navigation object at each
  // render.
  const [navigation] = useState(() =>
    buildHomeNavigation((name, params) => dispatch(CommonActions.navigate(name, params))),
  );

  return <HomeRootView navigation={navigation} />;
};

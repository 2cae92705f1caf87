import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { buildHomeNavigation } from './HomeNavigation';
import { HomeRootView } from './HomeRootView';

/** Where a signed-in rider lands. */
export const HomeRoot = () => {
  const { navigate } = useNavigation<NavigationProp<Record<string, object>>>();
  const [navigation] = useState(() => buildHomeNavigation(navigate));

  return <HomeRootView navigation={navigation} />;
};

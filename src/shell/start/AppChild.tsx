import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StatusBar } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { HomeRouter } from '@/app/navigation/HomeRouter';
import { afterInteractions } from '@/device/afterInteractions';
import { NavigationStackRoot } from '@/shell/navigation/NavigationStackRoot';
import { preloadHome } from '@/shell/navigation/preloadHome';
import { Confirmation } from '../Confirmation';
import { AppInitializer } from './AppInitializer';
import { InitState } from './InitState';
import { Loading } from './Loading';
import { NoConnection } from './NoConnection';
import { setUpOnce } from './setUpOnce';
import { useUpdates } from './useUpdates';

/** What the rider sees first, and from then on the navigator. */
export const AppChild = observer(() => {
  const [gate] = useState(() => new AppInitializer());

  useEffect(() => {
    setUpOnce();
    void gate.start();
    // While the first answers are on their way there is time for what most riders see next.
    afterInteractions(preloadHome);
  }, [gate]);

  useUpdates(gate.initState === InitState.Loading);

  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <StatusBar barStyle="dark-content" />
      {gate.initState === InitState.Loading && <Loading />}
      {gate.initState === InitState.NoConnection && (
        <NoConnection handleRetryPress={gate.retry} isLoading={gate.isLoading} />
      )}
      {(gate.initState === InitState.LoggedIn || gate.initState === InitState.NotLoggedIn) && (
        // The router lies above the navigator: its path survives changes of the screens.
        <HomeRouter>
          <Confirmation />
          <NavigationStackRoot isLoggedIn={gate.initState === InitState.LoggedIn} />
        </HomeRouter>
      )}
    </SafeAreaProvider>
  );
});

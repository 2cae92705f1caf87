import { registerRootComponent } from 'expo';
import { LogBox } from 'react-native';
import { BuildEnvironment } from '@/app/configuration/BuildEnvironment';
import { Constants } from '@/app/configuration/Constants';
import { Sentry } from '@/app/errors/Sentry';
import { hiddenScreens } from '@/device/hiddenScreens';
import { splashScreen } from '@/device/splashScreen';
import { followSession } from '@/shell/followSession';
import { Root } from '@/shell/Root';
import { setStoreLists } from '@/shell/storeLists';

Sentry.init();
if (Constants.BUILD_ENVIRONMENT === BuildEnvironment.TESTING) LogBox.ignoreAllLogs();
splashScreen.hold();
setStoreLists();
followSession();
hiddenScreens.keepLayout();
registerRootComponent(Root);

import type { NoParams } from '@/app/navigation/NoParams';
import type { ScreenName } from '@/app/navigation/ScreenName';
import { WebViewHelper } from '@/app/requests/WebViewHelper';
import { LegalView } from './LegalView';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.Legal]: NoParams;
    }
  }
}

export const Legal = () => (
  <LegalView handleNavigateWebView={(uri) => void WebViewHelper.handleLink({ uri })} />
);

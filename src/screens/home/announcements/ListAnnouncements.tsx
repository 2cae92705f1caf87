/*
 * Registers the announcements list as a route without params and opens pressed links through
 * WebViewHelper, without waiting for the outcome.
 */
import type { NoParams } from '@/app/navigation/NoParams';
import type { ScreenName } from '@/app/navigation/ScreenName';
import { WebViewHelper } from '@/app/requests/WebViewHelper';
import { ListAnnouncementsView } from './ListAnnouncementsView';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.ListAnnouncements]: NoParams;
    }
  }
}

export const ListAnnouncements = () => (
  <ListAnnouncementsView handleActionPress={(uri) => void WebViewHelper.handleLink({ uri })} />
);

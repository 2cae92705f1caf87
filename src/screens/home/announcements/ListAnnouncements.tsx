import { WebViewHelper } from '@/app/requests/WebViewHelper';
import { ListAnnouncementsView } from './ListAnnouncementsView';

export const ListAnnouncements = () => (
  <ListAnnouncementsView handleActionPress={(uri) => void WebViewHelper.handleLink({ uri })} />
);

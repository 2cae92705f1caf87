/*
 * Shows one announcement, taken with its callback from the route params, until the rider accepts
 * it. Links in it open through WebViewHelper.
 */
import { StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { AnnouncementStore } from '@/app/announcements/AnnouncementStore';
import type { RouteOf } from '@/app/navigation/RouteOf';
import { ScreenName } from '@/app/navigation/ScreenName';
import { WebViewHelper } from '@/app/requests/WebViewHelper';
import { useNavigationPreventBackButton } from '@/ui/guards/useNavigationPreventBackButton';
import { AcknowledgeableAnnouncementView } from './AcknowledgeableAnnouncementView';
import type { Acknowledgement } from './AcknowledgementCaller';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.AcknowledgeableAnnouncementModal]: Acknowledgement;
    }
  }
}

/** Accepting is the only way out. */
export const AcknowledgeableAnnouncementModal = () => {
  const navigation = useNavigation();
  const { announcement, onAcknowledge } =
    useRoute<RouteOf<typeof ScreenName.AcknowledgeableAnnouncementModal>>().params;
  useNavigationPreventBackButton(() => true, navigation, []);

  const handleAcknowledgePress = () => {
    // The order matters. The pop comes first, so that it removes this screen and not one that the
    // callback opens. The acknowledgement comes before the callback, whose search for the next
    // announcement would otherwise find this one again.
    navigation.dispatch(StackActions.pop());
    AnnouncementStore.acknowledge(announcement.id);
    onAcknowledge();
  };

  return (
    <AcknowledgeableAnnouncementView
      announcement={announcement}
      handleAnnouncementPress={(uri) => void WebViewHelper.handleLink({ uri })}
      handleAcknowledgePress={handleAcknowledgePress}
    />
  );
};

import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { AnnouncementStore } from '@/app/announcements/AnnouncementStore';
import { ScreenName } from '@/app/navigation/ScreenName';
import { WebViewHelper } from '@/app/requests/WebViewHelper';
import { useNavigationPreventBackButton } from '@/ui/guards/useNavigationPreventBackButton';
import { AcknowledgeableAnnouncementView } from './AcknowledgeableAnnouncementView';
import type { Acknowledgement } from './AcknowledgementCaller';

type Routes = { [ScreenName.AcknowledgeableAnnouncementModal]: Acknowledgement };

/** Accepting is the only way out. */
export const AcknowledgeableAnnouncementModal = () => {
  const navigation = useNavigation<StackNavigationProp<Routes>>();
  const { announcement, onAcknowledge } = useRoute<RouteProp<Routes>>().params;
  useNavigationPreventBackButton(() => true, navigation, []);

  const handleAcknowledgePress = () => {
    navigation.pop();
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

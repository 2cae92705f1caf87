/*
 * Draws one announcement in a scroll view with the accept button below it, outside the scrolling
 * part, so that a long text can't push the button out of reach. Both kinds of press go to the
 * handlers in the props.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { st } from '@/app/texts/st';
import type { Announcement } from '@/domain/records/Announcement';
import { ButtonWrapper } from '@/ui/buttons/ButtonWrapper';
import { DecisiveButton } from '@/ui/buttons/DecisiveButton';
import { colors } from '@/ui/theme/colors';
import { AnnouncementItem } from './AnnouncementItem';

interface Props {
  announcement: Announcement;
  /**
   * Gets the announcement's openUrl; without one there is no link to press.
   */
  handleAnnouncementPress: (link: string) => void;
  handleAcknowledgePress: () => void;
}

export const AcknowledgeableAnnouncementView = ({
  announcement,
  handleAnnouncementPress,
  handleAcknowledgePress,
}: Props) => (
  <>
    <ScrollView style={styles.list} contentContainerStyle={styles.content}>
      <AnnouncementItem announcement={announcement} handleActionPress={handleAnnouncementPress} />
    </ScrollView>
    <ButtonWrapper>
      <DecisiveButton
        title={st.common.acceptButton()}
        onPress={handleAcknowledgePress}
        testID="acceptAnnouncementButton"
      />
    </ButtonWrapper>
  </>
);

const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: colors.gray4 },
  content: { paddingTop: 10 },
});

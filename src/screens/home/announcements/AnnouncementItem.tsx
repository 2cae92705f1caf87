/*
 * Draws an announcement as a card: title bar, details and, if there is an openUrl, a link at the
 * foot that hands it to the handler.
 */
import { StyleSheet, View } from 'react-native';
import { st } from '@/app/texts/st';
import type { Announcement } from '@/domain/records/Announcement';
import { DateTime } from '@/domain/time/DateTime';
import { BaseCard } from '@/ui/lists/BaseCard';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';
import { AnnouncementHelper } from './AnnouncementHelper';
import { AnnouncementTitleBar } from './AnnouncementTitleBar';

const texts = st.screens.listAnnouncements;

interface Props {
  announcement: Announcement;
  handleActionPress: (link: string) => void;
}

export const AnnouncementItem = ({ announcement, handleActionPress }: Props) => {
  const { title, details, icon, color, openUrl, createdAt, startDate, endDate } = announcement;
  // The age shows only when neither date is set; an end date alone is enough to hide it. The link
  // stands outside the accessible view, because a screen reader takes that view as one element and
  // couldn't reach a link within it. openUrl is made a boolean first, since React Native doesn't
  // accept a bare string outside a text.
  return (
    <BaseCard>
      <View accessible>
        <AnnouncementTitleBar
          title={title}
          icon={AnnouncementHelper.getAnnouncementIcon(icon)}
          backgroundColor={color}
        />
        <View style={styles.panel}>
          <Text>{details}</Text>
          {!startDate && !endDate && (
            <Text variant="smSecondary">
              {texts.posted({ timeAgo: DateTime.unix(createdAt).fromNow() })}
            </Text>
          )}
        </View>
      </View>
      {!!openUrl && (
        <View style={styles.footer}>
          <Text
            variant="interactive"
            style={styles.link}
            onPress={() => handleActionPress(openUrl)}
          >
            {texts.moreInfo()} →
          </Text>
        </View>
      )}
    </BaseCard>
  );
};

const styles = StyleSheet.create({
  panel: { gap: 12, padding: 16 },
  footer: { alignItems: 'flex-end', borderTopWidth: 1, borderTopColor: colors.borderColor },
  link: { minHeight: 48, paddingHorizontal: 16, paddingVertical: 14 },
});

/*
 * Draws the coloured head of an announcement card, an icon beside the title. The title takes the
 * rest of the row and has no line limit here.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { FontAwesomeIconWrapper } from '@/ui/icons/FontAwesomeIconWrapper';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';

interface Props {
  title: string;
  icon: ComponentProps<typeof FontAwesomeIconWrapper>['icon'];
  /**
   * Required, unlike the colour of the home button, which may be left out.
   */
  backgroundColor: string;
}

export const AnnouncementTitleBar = ({ title, icon, backgroundColor }: Props) => (
  <View style={[styles.bar, { backgroundColor }]}>
    <FontAwesomeIconWrapper icon={icon} size={16} color={colors.textLight} scaleWithFont />
    <Text variant="inverted" fontBold flex1>
      {title}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderRadius: 5,
  },
});

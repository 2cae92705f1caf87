/*
 * Draws a pill with an icon and a title of at most two lines; the title also serves as the
 * accessibility label.
 */
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { st } from '@/app/texts/st';
import { TouchableButtonWrapper } from '@/ui/buttons/TouchableButtonWrapper';
import { FontAwesomeIconWrapper } from '@/ui/icons/FontAwesomeIconWrapper';
import { BUTTON_DIAMETER } from '@/ui/map-controls/BUTTON_DIAMETER';
import { floatingShadow } from '@/ui/map-controls/floatingShadow';
import { Text } from '@/ui/text/Text';
import { WebColors } from '@/ui/theme/WebColors';

interface Props {
  title: string;
  /**
   * Taken from the icon component's own props, so the two types can't drift apart.
   */
  icon: ComponentProps<typeof FontAwesomeIconWrapper>['icon'];
  backgroundColor?: string;
  onPress: () => void;
}

export const AnnouncementHomeButton = ({ title, icon, backgroundColor, onPress }: Props) => (
  <TouchableButtonWrapper
    label={title}
    hint={st.components.announcementHomeButton.accessibilityHint()}
    testID="announcementBtn"
    onPress={onPress}
    style={[styles.pill, { backgroundColor }]}
  >
    <FontAwesomeIconWrapper
      icon={icon}
      size={16}
      color={WebColors.contentInvertedPrimary}
      scaleWithFont
    />
    <Text variant="smInverted" numberOfLines={2} adjustsFontSizeToFit style={styles.title}>
      {title}
    </Text>
  </TouchableButtonWrapper>
);

/**
 * Half the minimum height as radius makes the ends of a pill of that height fully round; a taller
 * one keeps the same radius. The title may shrink below its natural width, so a long one gives way
 * instead of widening the pill.
 */
const styles = StyleSheet.create({
  pill: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: BUTTON_DIAMETER,
    marginHorizontal: 12,
    paddingHorizontal: 16,
    paddingVertical: 6,
    borderRadius: BUTTON_DIAMETER / 2,
    ...floatingShadow,
  },
  title: { flexShrink: 1, minWidth: 0, maxWidth: 275 },
});

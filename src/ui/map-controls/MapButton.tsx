import type { ComponentProps } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { FontAwesomeIconWrapper } from '@/ui/icons/FontAwesomeIconWrapper';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';
import { AbstractAnimatedPressableButton } from './AbstractAnimatedPressableButton';
import { BUTTON_DIAMETER } from './BUTTON_DIAMETER';
import { floatingShadow } from './floatingShadow';

type Props = Omit<ComponentProps<typeof AbstractAnimatedPressableButton>, 'style' | 'children'> & {
  label?: string;
  iconProps?: ComponentProps<typeof FontAwesomeIconWrapper>;
  styles?: StyleProp<ViewStyle>;
};

/** A pill over the map with a glyph, a text or both; with a glyph alone it is a circle. */
export const MapButton = ({ label, iconProps, styles: ownStyles, ...pressableProps }: Props) => {
  if (!label && !iconProps) throw new Error('MapButton must have either a label or an icon');

  return (
    <AbstractAnimatedPressableButton
      hitSlop={2}
      {...pressableProps}
      style={[styles.pill, !label && styles.circle, ownStyles]}
    >
      <View style={styles.content}>
        {iconProps && <FontAwesomeIconWrapper size={20} {...iconProps} />}
        {!!label && <Text>{label}</Text>}
      </View>
    </AbstractAnimatedPressableButton>
  );
};

const styles = StyleSheet.create({
  pill: {
    // It grows with large texts.
    minHeight: BUTTON_DIAMETER,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderRadius: BUTTON_DIAMETER / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.white,
    ...floatingShadow,
  },
  circle: { width: BUTTON_DIAMETER, flexShrink: 0, paddingHorizontal: 0 },
  content: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});

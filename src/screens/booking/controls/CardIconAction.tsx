import {
  Image,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import { TouchableButtonWrapper } from '@/ui/buttons/TouchableButtonWrapper';
import { FontAwesomeIconWrapper } from '@/ui/icons/FontAwesomeIconWrapper';
import type { GlyphName } from '@/ui/icons/GlyphName';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';

interface Props {
  testID: string;
  title: string;
  /** A glyph or a picture. */
  icon?: GlyphName;
  image?: ImageSourcePropType;
  accessibilityLabel: string;
  accessibilityHint: string;
  accessibilityValue?: string;
  isDisabled?: boolean;
  onPress: () => void;
  titleColor?: string;
  iconColor?: string;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A button that tells one setting of the trip and opens what changes it. */
export const CardIconAction = ({
  testID,
  title,
  icon,
  image,
  accessibilityLabel,
  accessibilityHint,
  accessibilityValue,
  isDisabled = false,
  onPress,
  titleColor,
  iconColor,
  containerStyle,
}: Props) => {
  if (!icon && !image) throw new Error('No Image or Icon provided!');
  const color = isDisabled ? colors.gray5 : colors.blue70;

  return (
    <TouchableButtonWrapper
      testID={testID}
      label={accessibilityLabel}
      value={accessibilityValue}
      hint={accessibilityHint}
      disabled={isDisabled}
      onPress={onPress}
      style={[styles.action, containerStyle]}
    >
      {image ? (
        <Image aria-hidden source={image} style={styles.image} />
      ) : (
        icon && (
          <FontAwesomeIconWrapper icon={icon} size={16} color={iconColor ?? color} scaleWithFont />
        )
      )}
      <Text s14 flexShrink1 style={{ color: titleColor ?? color }}>
        {title}
      </Text>
    </TouchableButtonWrapper>
  );
};

const styles = StyleSheet.create({
  action: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 48,
    padding: 8,
    borderRadius: 8,
    backgroundColor: colors.blue10,
  },
  image: { width: 16, height: 16 },
});

import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { st } from '@/app/texts/st';
import { textScale } from '@/device/textScale';
import { TouchableButtonWrapper } from '@/ui/buttons/TouchableButtonWrapper';
import { FontAwesomeIconWrapper } from '@/ui/icons/FontAwesomeIconWrapper';
import type { GlyphName } from '@/ui/icons/GlyphName';
import { IconCircle } from '@/ui/lists/IconCircle';
import { Text } from '@/ui/text/Text';
import { lightColors } from '@/ui/theme/lightColors';
import { WebColors } from '@/ui/theme/WebColors';
import { CardIconActionStyle } from './CardIconActionStyle';

interface Props {
  icon: GlyphName;
  /** The circle's colour, or in the regular style the glyph's. */
  iconColor?: string;
  iconStyle?: CardIconActionStyle;
  title: string;
  titleColor?: string;
  titleMaxLines?: number;
  subtitle?: string;
  containerStyle?: StyleProp<ViewStyle>;
  onPress: () => void;
  testID?: string;
  isDisabled?: boolean;
  /** Shows a spinner while the app still works on a press. */
  isBusy?: boolean;
}

export const HomeFavIconAction = ({
  icon,
  iconColor,
  iconStyle = CardIconActionStyle.Circle,
  title,
  titleColor,
  titleMaxLines = 1,
  subtitle,
  containerStyle,
  onPress,
  testID,
  isDisabled,
  isBusy = false,
}: Props) => {
  const areTextsLarge = textScale.useTextScale() > 1;
  return (
    <TouchableButtonWrapper
      label={title}
      value={subtitle === title ? undefined : subtitle}
      hint={st.components.homeFavIconAction.accessibilityHint()}
      disabled={isDisabled}
      busy={isBusy}
      onPress={onPress}
      testID={testID}
      style={[styles.row, containerStyle]}
    >
      {isBusy ? (
        <ActivityIndicator color={lightColors.spinner} style={styles.spinner} />
      ) : (
        <Glyph icon={icon} iconColor={iconColor} iconStyle={iconStyle} />
      )}
      <View style={styles.texts}>
        <Text
          fontBold
          numberOfLines={areTextsLarge ? titleMaxLines + 1 : titleMaxLines}
          style={titleColor && { color: titleColor }}
        >
          {title}
        </Text>
        {!!subtitle && (
          <Text variant="smSecondary" numberOfLines={1}>
            {subtitle}
          </Text>
        )}
      </View>
    </TouchableButtonWrapper>
  );
};

const Glyph = ({ icon, iconColor, iconStyle }: Pick<Props, 'icon' | 'iconColor' | 'iconStyle'>) => {
  if (icon && iconStyle === CardIconActionStyle.Regular) {
    const color = iconColor ?? WebColors.accentGrayHighContrastActive;
    return <FontAwesomeIconWrapper icon={icon} size={16} color={color} />;
  }
  if (!icon || !iconColor) throw new Error('No Icon provided!');
  return <IconCircle icon={icon} size={32} innerIconSize={16} backgroundColor={iconColor} />;
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, minHeight: 56, paddingVertical: 4 },
  spinner: { width: 32 },
  texts: { flex: 1, gap: 4 },
});

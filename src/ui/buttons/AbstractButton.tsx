import { type ComponentProps, type PropsWithChildren, useState } from 'react';
import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { textScale } from '@/device/textScale';
import { getLargestScale } from '@/ui/text/getLargestScale';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';
import { TouchableButtonWrapper } from './TouchableButtonWrapper';

type Props = PropsWithChildren<{
  title: string;
  subtitle?: string;
  onPress?: () => void;
  onPressFrom?: ComponentProps<typeof TouchableButtonWrapper>['onPressFrom'];
  /** Shows a spinner in place of the text; presses are ignored meanwhile. */
  loading?: boolean;
  disabled?: boolean;
  textColor: string;
  backgroundColor: string;
  shadow?: boolean;
  /** Keeps 16 free at the left and the right of the box. */
  paddingHorizontal?: boolean;
  style?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  textContainerStyles?: StyleProp<ViewStyle>;
  testID?: string;
  hint?: string;
}>;

/** What the coloured buttons take and hand on. */
export type ColoredButtonProps = Pick<
  Props,
  | 'title'
  | 'subtitle'
  | 'onPress'
  | 'loading'
  | 'disabled'
  | 'shadow'
  | 'testID'
  | 'paddingHorizontal'
>;

/** The base of the full-width text buttons, which give it their colours. */
export const AbstractButton = ({
  title,
  subtitle,
  onPress,
  onPressFrom,
  loading = false,
  disabled = false,
  textColor,
  backgroundColor,
  shadow = false,
  paddingHorizontal = false,
  style,
  containerStyle,
  textContainerStyles,
  testID,
  hint,
  children,
}: Props) => {
  // Two lines in all, unless the rider has set large texts: then the button grows with them, as long as
  // it leaves room for what it is about.
  const usualLines = subtitle ? 1 : 2;
  const numberOfLines = textScale.useTextScale() > 1 ? 3 : usualLines;
  const [width, setWidth] = useState(Infinity);
  const textProps = {
    textCenter: true,
    numberOfLines,
    adjustsFontSizeToFit: true,
    minimumFontScale: 0.8,
    style: { color: textColor },
  };

  return (
    <TouchableButtonWrapper
      onPress={onPress}
      onPressFrom={onPressFrom}
      disabled={loading || disabled}
      busy={loading}
      label={title}
      value={subtitle}
      hint={hint}
      testID={testID}
      style={[styles.touchable, paddingHorizontal && styles.paddingHorizontal, style]}
    >
      <View
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width - 2 * SIDE_SPACE)}
        style={[styles.box, containerStyle, { backgroundColor }, shadow && styles.shadow]}
      >
        {loading ? (
          <ActivityIndicator color={textColor} />
        ) : (
          <View style={[styles.texts, textContainerStyles]}>
            <Text
              s18
              fontBold
              {...textProps}
              maxFontSizeMultiplier={getLargestScale(title, 18, width)}
            >
              {title}
            </Text>
            {!!subtitle && (
              <Text s14 {...textProps} maxFontSizeMultiplier={getLargestScale(subtitle, 14, width)}>
                {subtitle}
              </Text>
            )}
          </View>
        )}
        {children}
      </View>
    </TouchableButtonWrapper>
  );
};

const SIDE_SPACE = 16;

const styles = StyleSheet.create({
  touchable: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  paddingHorizontal: { paddingHorizontal: 16 },
  box: {
    flex: 1,
    minHeight: 56,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: SIDE_SPACE,
    paddingVertical: 8,
    borderRadius: 8,
  },
  shadow: {
    elevation: 3,
    shadowColor: colors.shadowColor,
    shadowOffset: { width: 0, height: 0 },
    shadowRadius: 10,
    shadowOpacity: 1,
  },
  // Not `flex: 1`: on phones that leaves the text out when the button takes its height.
  texts: {
    flexGrow: 1,
    flexShrink: 1,
    maxWidth: '100%',
    alignItems: 'center',
    justifyContent: 'center',
  },
});

import type { PropsWithChildren } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Text } from '@/ui/text/Text';
import { WebColors } from '@/ui/theme/WebColors';

type Props = PropsWithChildren<{
  hide: boolean;
  text: string;
  onTooltipTap: () => void;
  /** Where there is something above that it would cover. */
  isBelow?: boolean;
}>;

/** Points at something new until the rider taps it away. */
export const OnboardingTooltip = ({ hide, text, onTooltipTap, isBelow, children }: Props) => (
  <View style={styles.holder}>
    {children}
    {!hide && (
      <>
        <Pressable
          role="button"
          onPress={onTooltipTap}
          testID="onboardingTooltip"
          hitSlop={TOUCH_AREA}
          style={[styles.bubble, isBelow ? styles.below : styles.above]}
        >
          <Text
            s14
            textCenter
            numberOfLines={1}
            adjustsFontSizeToFit
            maxFontSizeMultiplier={1.4}
            style={styles.text}
          >
            {text}
          </Text>
        </Pressable>
        <View
          pointerEvents="none"
          style={[styles.triangle, isBelow ? styles.pointingUp : styles.pointingDown]}
        />
      </>
    )}
  </View>
);

const TRIANGLE_HEIGHT = 10;
const TOUCH_AREA = { top: 12, bottom: 12 };

const styles = StyleSheet.create({
  holder: { zIndex: 1 },
  bubble: {
    position: 'absolute',
    paddingHorizontal: 8,
    paddingVertical: 5,
    borderRadius: 8,
    backgroundColor: WebColors.contentPrimary,
  },
  above: { bottom: '100%', left: -50, width: 190, marginBottom: TRIANGLE_HEIGHT },
  below: { top: '100%', left: 0, width: 270, marginTop: TRIANGLE_HEIGHT },
  text: { color: WebColors.backgroundPrimary },
  triangle: {
    position: 'absolute',
    alignSelf: 'center',
    borderLeftWidth: 10,
    borderRightWidth: 10,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
  },
  pointingDown: {
    bottom: '100%',
    borderTopWidth: TRIANGLE_HEIGHT,
    borderTopColor: WebColors.contentPrimary,
  },
  pointingUp: {
    top: '100%',
    borderBottomWidth: TRIANGLE_HEIGHT,
    borderBottomColor: WebColors.contentPrimary,
  },
});

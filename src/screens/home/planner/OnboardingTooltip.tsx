import type { PropsWithChildren } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { textScale } from '@/device/textScale';
import { Text } from '@/ui/text/Text';
import { WebColors } from '@/ui/theme/WebColors';

type Props = PropsWithChildren<{ hide: boolean; text: string; onTooltipTap: () => void }>;

/** Points at something new until the rider taps it away. */
export const OnboardingTooltip = ({ hide, text, onTooltipTap, children }: Props) => {
  const isTextLarge = textScale.useTextScale() > 1.2;
  return (
    <View style={styles.holder}>
      {children}
      {!hide && (
        <>
          <Pressable
            role="button"
            onPress={onTooltipTap}
            testID="onboardingTooltip"
            hitSlop={{ top: 14 }}
            style={[styles.bubble, isTextLarge ? styles.wide : styles.shifted]}
          >
            <Text textCenter style={styles.text}>
              {text}
            </Text>
          </Pressable>
          <View pointerEvents="none" style={styles.triangle} />
        </>
      )}
    </View>
  );
};

const TRIANGLE_HEIGHT = 10;

const styles = StyleSheet.create({
  holder: { zIndex: 1 },
  bubble: {
    position: 'absolute',
    bottom: '100%',
    marginBottom: TRIANGLE_HEIGHT,
    minWidth: 190,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 8,
    backgroundColor: WebColors.contentPrimary,
  },
  shifted: { left: -50 },
  // A large text would run off the screen.
  wide: { right: 0, width: 260 },
  text: { color: WebColors.backgroundPrimary },
  triangle: {
    position: 'absolute',
    bottom: '100%',
    alignSelf: 'center',
    borderTopWidth: TRIANGLE_HEIGHT,
    borderTopColor: WebColors.contentPrimary,
    borderLeftWidth: 10,
    borderRightWidth: 10,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
  },
});

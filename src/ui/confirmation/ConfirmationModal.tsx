import { useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Animations } from '@/ui/animations/Animations';
import { LottieAnimation } from '@/ui/animations/LottieAnimation';
import { useAnnouncement } from '@/ui/state/useAnnouncement';
import { getLargestScale } from '@/ui/text/getLargestScale';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';
import type { ConfirmationParams } from './ConfirmationModalStore';
import { ConfirmationModalViewMode } from './ConfirmationModalViewMode';
import { FocusTrapWrapper } from './FocusTrapWrapper';

const FADE_MS = 200;

interface Props extends ConfirmationParams {
  open: boolean;
}

/** Covers the window with an animation and a line of text; it stays mounted until it has faded. */
export const ConfirmationModal = ({ open, text, animation, viewMode }: Props) => {
  const { width, height } = useWindowDimensions();
  const insets = useSafeAreaInsets();
  const [staysMounted, setStaysMounted] = useState(false);
  const opacity = useSharedValue(0);
  const fade = useAnimatedStyle(() => ({ opacity: opacity.get() }));

  useEffect(() => {
    opacity.set(withTiming(open ? 1 : 0, { duration: FADE_MS }));
    // An opening during the fade ends this wait, so it can't take the new confirmation away.
    const change = setTimeout(() => setStaysMounted(open), open ? 0 : FADE_MS);
    return () => clearTimeout(change);
  }, [open, opacity]);

  useAnnouncement(open && text);

  if (!open && !staysMounted) return null;

  const isFull = viewMode === ConfirmationModalViewMode.FULL;
  return (
    <Animated.View testID="confirmationModal" style={[styles.window, fade]}>
      <FocusTrapWrapper unmountTrap={!open}>
        <View style={[styles.panel, { height: (isFull ? height : height / 2) - insets.top }]}>
          <View style={[styles.content, isFull && { marginTop: -insets.top }]}>
            <LottieAnimation
              key={`${animation} ${text}`}
              source={Animations[animation]}
              autoPlay
              loop={false}
            />
            <Text
              variant="header"
              textCenter
              ph16
              maxFontSizeMultiplier={getLargestScale(text, 21, width - 2 * 16)}
            >
              {text}
            </Text>
          </View>
        </View>
      </FocusTrapWrapper>
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  window: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    height: '100%',
    justifyContent: 'flex-end',
    zIndex: 9999,
  },
  panel: { width: '100%', borderRadius: 10, backgroundColor: colors.white },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});

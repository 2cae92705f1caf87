/*
 * Draws a modal dialog with a title, an optional message and a row of buttons over a dimmed
 * backdrop. It keeps no state of its own: what it shows comes in as props, and presses go out
 * through the callbacks. A pressable that fills the backdrop lies behind the dialog and takes the
 * presses that miss it. The dialog doesn't hide itself, so its owner has to stop rendering it once
 * onClose is called.
 */
import { type Ref, useId } from 'react';
import { Pressable, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import type { AlertButton } from '@/device/alerts.types';
import { AlertButtonStyle } from '@/domain/enumerations/AlertButtonStyle';
import { st } from '@/app/texts/st';
import { getLargestScale } from '@/ui/text/getLargestScale';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';

interface Props {
  ref?: Ref<View>;
  title?: string;
  message?: string;
  /**
   * The texts serve as React keys, so no two buttons of one alert may share a text.
   */
  buttons?: AlertButton[];
  onClose: () => void;
  /** A press outside, where that closes the dialog. */
  onPressOutside?: () => void;
}

/** Looks and behaves like the phone's own dialog. */
export const AlertDialog = ({
  ref,
  title = '',
  message,
  buttons,
  onClose,
  onPressOutside,
}: Props) => {
  const messageId = useId();
  const { width } = useWindowDimensions();
  // The width left for the title, which limits how far its font may grow. A window 390 wide gives
  // min(342, 360) - 48 = 294, one 800 wide gives 360 - 48 = 312.
  const textWidth = Math.min(width - 2 * MARGIN, MAX_WIDTH) - 2 * MARGIN;
  // A missing list and an empty one both end up as a single OK button, which has no onPress and
  // just closes. So there is always a button to leave by.
  const shown = buttons?.length ? buttons : [{ text: st.common.alertOk() }];

  return (
    <View style={styles.backdrop}>
      <Pressable
        aria-hidden
        tabIndex={-1}
        onPress={onPressOutside}
        style={StyleSheet.absoluteFill}
      />
      <View
        ref={ref}
        style={styles.dialog}
        role="alertdialog"
        aria-modal
        aria-label={title}
        {...{ 'aria-describedby': messageId }}
        testID="alert"
      >
        <ScrollView style={styles.texts} contentContainerStyle={{ gap: 12 }}>
          <Text s18 fontBold maxFontSizeMultiplier={getLargestScale(title, 18, textWidth)}>
            {title}
          </Text>
          {!!message && <Text id={messageId}>{message}</Text>}
        </ScrollView>
        <View style={styles.buttons}>
          {shown.map((button) => (
            <Pressable
              key={button.text}
              role="button"
              style={({ pressed }) => [styles.button, pressed && styles.pressed]}
              onPress={() => {
                // Closes before the button acts, so that an alert opened by onPress isn't the one
                // that gets closed.
                onClose();
                button.onPress?.();
              }}
            >
              <Text
                fontBold
                textRight
                color={
                  button.style === AlertButtonStyle.Destructive
                    ? 'negativePrimary'
                    : 'interactivePrimary'
                }
              >
                {button.text}
              </Text>
            </Pressable>
          ))}
        </View>
      </View>
    </View>
  );
};

/** Around the dialog, and around what it says. */
const MARGIN = 24;
const MAX_WIDTH = 360;

/**
 * Built while the module loads, so the two constants it reads have to stand above it. The
 * component may use all three from further up, as it runs later.
 */
const styles = StyleSheet.create({
  backdrop: {
    ...StyleSheet.absoluteFill,
    zIndex: 1000,
    alignItems: 'center',
    justifyContent: 'center',
    padding: MARGIN,
    backgroundColor: colors.navigatorOverlay,
  },
  dialog: {
    width: '100%',
    maxWidth: MAX_WIDTH,
    maxHeight: '100%',
    padding: MARGIN,
    paddingBottom: 12,
    gap: 12,
    borderRadius: 16,
    backgroundColor: colors.white,
  },
  // Its buttons stay in reach below a long message.
  texts: { flexGrow: 0 },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end' },
  button: {
    minHeight: 48,
    minWidth: 48,
    maxWidth: '100%',
    justifyContent: 'center',
    paddingHorizontal: 12,
    paddingVertical: 8,
  },
  pressed: { opacity: 0.6 },
});

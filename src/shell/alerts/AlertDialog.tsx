import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import type { AlertButton } from '@/device/alerts.types';
import { AlertButtonStyle } from '@/domain/enumerations/AlertButtonStyle';
import { st } from '@/app/texts/st';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';

interface Props {
  title?: string;
  message?: string;
  buttons?: AlertButton[];
  onClose: () => void;
  /** A press outside, where that closes the dialog. */
  onPressOutside?: () => void;
}

/** Looks and behaves like the phone's own dialog. */
export const AlertDialog = ({ title, message, buttons, onClose, onPressOutside }: Props) => {
  const shown = buttons?.length ? buttons : [{ text: st.common.alertOk() }];

  return (
    <View style={styles.backdrop}>
      <Pressable
        aria-hidden
        focusable={false}
        onPress={onPressOutside}
        style={StyleSheet.absoluteFill}
      />
      <View style={styles.dialog} role="alertdialog" aria-modal aria-label={title} testID="alert">
        <ScrollView style={styles.texts} contentContainerStyle={{ gap: 12 }}>
          <Text s18 fontBold>
            {title}
          </Text>
          {!!message && <Text>{message}</Text>}
        </ScrollView>
        <View style={styles.buttons}>
          {shown.map((button) => (
            <Pressable
              key={button.text}
              role="button"
              style={({ pressed }) => [styles.button, pressed && styles.pressed]}
              onPress={() => {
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

const styles = StyleSheet.create({
  backdrop: {
    ...StyleSheet.absoluteFill,
    zIndex: 1000,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 24,
    backgroundColor: colors.navigatorOverlay,
  },
  dialog: {
    width: '100%',
    maxWidth: 360,
    maxHeight: '100%',
    padding: 24,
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

import { useRef } from 'react';
import { type LayoutChangeEvent, StyleSheet, View, type ViewProps } from 'react-native';
import { st } from '@/app/texts/st';
import { browserProps } from '@/device/browserProps';
import { screenReader } from '@/device/screenReader';
import { Text } from '@/ui/text/Text';
import { lightColors } from '@/ui/theme/lightColors';

interface Props extends ViewProps {
  fields: ReadonlyMap<string, { label: string }>;
  errors: Record<string, string | undefined>;
  /** Told where the list lies when it tells something new: it may be out of sight. */
  onNewErrors?: (y: number) => void;
}

const texts = st.components.errorSummary;

/**
 * Lists what is wrong with a form and takes the screen reader there. Give it a key that changes
 * with each attempt to send the form: then it tells the same errors again.
 */
export const ErrorSummary = ({ fields, errors, ...boxProps }: Props) => {
  const lines = Object.entries(errors)
    .filter(([, error]) => error)
    .map(([key, error]) => `${fields.get(key)?.label}: ${error}`);

  return lines.length > 0 ? <ErrorBox lines={lines} {...boxProps} /> : null;
};

type BoxProps = ViewProps & Pick<Props, 'onNewErrors'> & { lines: string[] };

const ErrorBox = ({ lines, onNewErrors, style, ...boxProps }: BoxProps) => {
  const box = useRef<View>(null);
  const told = useRef<string[]>([]);

  // The box is laid out again with each error that the rider mends, which must not scroll them
  // away.
  const handleLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    if (lines.some((line) => !told.current.includes(line))) {
      screenReader.focus(box.current);
      onNewErrors?.(nativeEvent.layout.y);
    }
    told.current = lines;
  };

  return (
    <View
      accessible
      {...browserProps({ focusable: true })}
      testID="errorSummary"
      {...boxProps}
      ref={box}
      onLayout={handleLayout}
      style={[styles.box, style]}
    >
      <Text variant="negativeHighContrast" fontBold accessibilityRole="header">
        {lines.length > 1
          ? texts.summaryPlural({ errorCount: lines.length })
          : texts.summarySingular()}
      </Text>
      {lines.map((line) => (
        <Text key={line} variant="negativeHighContrast">
          {`• ${line}`}
        </Text>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  box: {
    padding: 16,
    gap: 8,
    borderRadius: 8,
    backgroundColor: lightColors.negativeLowContrast,
  },
});

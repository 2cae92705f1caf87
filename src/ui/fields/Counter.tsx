import { observer } from 'mobx-react-lite';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { handleActionError } from '@/app/errors/handleActionError';
import { st } from '@/app/texts/st';
import { adjustable } from '@/device/adjustable';
import { screenReader } from '@/device/screenReader';
import { Text } from '@/ui/text/Text';
import { lightColors } from '@/ui/theme/lightColors';
import { CounterButton } from './CounterButton';
import { CounterLoadingState } from './CounterLoadingState';

interface Props {
  config: { min: number; max: number };
  value: number;
  /**
   * When this returns a promise, the counter takes no further step in the same direction until it
   * settles.
   */
  onChange: (value: number) => unknown;
  disabled?: boolean;
  disableDecrement?: boolean;
  disableIncrement?: boolean;
  /** What is counted. */
  itemLabel?: string;
  testID?: string;
}

const texts = st.components.counter;
const { None, Decrement, Increment } = CounterLoadingState;

/** Steps a small whole number up and down. */
export const Counter = observer(
  ({
    config: { min, max },
    value,
    onChange,
    disabled = false,
    disableDecrement = false,
    disableIncrement = false,
    itemLabel,
    testID,
  }: Props) => {
    const running = useRef<CounterLoadingState>(None);
    const [shownStep, showStep] = useState<CounterLoadingState>(None);

    useEffect(() => screenReader.announce(String(value)), [value]);

    const setRunning = (step: CounterLoadingState) => {
      running.current = step;
      showStep(step);
    };

    const takeStep = async (newValue: number, step: CounterLoadingState) => {
      if (running.current & step) return;

      setRunning(step);
      try {
        await onChange(newValue);
      } catch (error) {
        handleActionError(error);
      } finally {
        setRunning(None);
      }
    };

    const handleDecrement = () => takeStep(Math.max(value - 1, min), Decrement);
    const handleIncrement = () => takeStep(Math.min(value + 1, max), Increment);
    const announceLimit = (eventMsgContext: string) =>
      screenReader.announce(texts.counterLimitMsg({ eventMsgContext }));

    return (
      <View
        testID={testID}
        style={styles.row}
        {...adjustable({
          label: itemLabel ? texts.accessibilityLabel({ itemLabel, value }) : texts.counter(),
          value,
          onDecrement: () =>
            disableDecrement ? announceLimit(texts.minimum()) : void handleDecrement(),
          onIncrement: () =>
            disableIncrement ? announceLimit(texts.maximum()) : void handleIncrement(),
        })}
      >
        <CounterButton
          glyph="minus"
          testID="decreaseButton"
          isAtLimit={disableDecrement || value === min}
          isLoading={!!(shownStep & Decrement)}
          disabled={disabled}
          onPress={handleDecrement}
        />
        <Text w700 textCenter testID="counterValue" aria-hidden style={styles.value}>
          {value}
        </Text>
        <CounterButton
          glyph="plus"
          testID="increaseButton"
          isAtLimit={disableIncrement || value === max}
          isLoading={!!(shownStep & Increment)}
          disabled={disabled}
          onPress={handleIncrement}
        />
      </View>
    );
  },
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 48,
    borderRadius: 24,
    backgroundColor: lightColors.backgroundSecondary,
  },
  // Large texts need more than the usual 24.
  value: { minWidth: 24 },
});

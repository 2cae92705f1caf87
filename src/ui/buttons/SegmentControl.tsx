import { useEffect, useState } from 'react';
import { Dimensions, Pressable, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { textScale } from '@/device/textScale';
import { getLargestScale } from '@/ui/text/getLargestScale';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';
import { WebColors } from '@/ui/theme/WebColors';

interface Props {
  segments: { key: string; label: string }[];
  currentIndex: number;
  /** Called for the chosen segment too. */
  onChange: (index: number) => void;
}

const TAB_MARGIN = 4;
const SIDE_SPACE = 8;
const SCREEN_WIDTH = Dimensions.get('screen').width;

/** A row of equal choices with a raised tab behind the chosen one. */
export const SegmentControl = ({ segments, currentIndex, onChange }: Props) => {
  const [width, setWidth] = useState(SCREEN_WIDTH);
  const tabWidth = (width - 2 * TAB_MARGIN) / segments.length;
  const tabOffset = useSharedValue(currentIndex * tabWidth);

  useEffect(() => {
    tabOffset.set(withTiming(currentIndex * tabWidth));
  }, [currentIndex, tabOffset, tabWidth]);

  // One line, unless the rider has set large texts: these would hardly fit.
  const numberOfLines = textScale.useTextScale() > 1 ? 2 : 1;
  const labels = segments.map(({ label }) => label).join(' ');
  const largestScale = getLargestScale(labels, 16, tabWidth - 2 * SIDE_SPACE);
  const shift = useAnimatedStyle(() => ({ transform: [{ translateX: tabOffset.get() }] }));

  return (
    <View
      role="list"
      style={styles.row}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      <Animated.View style={[styles.tab, { width: tabWidth }, shift]} />
      {segments.map(({ key, label }, index) => (
        <Pressable
          key={key}
          // Browsers tell the state of a list's item by the second of these, phones by the first.
          role="listitem"
          aria-selected={index === currentIndex}
          {...{ 'aria-current': index === currentIndex }}
          onPress={() => onChange(index)}
          style={styles.segment}
        >
          <Text
            textCenter
            numberOfLines={numberOfLines}
            adjustsFontSizeToFit
            minimumFontScale={0.5}
            maxFontSizeMultiplier={largestScale}
          >
            {label}
          </Text>
        </Pressable>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    borderRadius: 8,
    backgroundColor: WebColors.backgroundTertiary,
  },
  tab: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 0,
    margin: TAB_MARGIN,
    borderRadius: 8,
    backgroundColor: colors.white,
    // An elevation would lift the tab above the labels.
    boxShadow: '0 0 3px rgba(0, 0, 0, 0.2)',
  },
  segment: {
    flex: 1,
    minHeight: 48,
    justifyContent: 'center',
    paddingHorizontal: SIDE_SPACE,
    paddingVertical: 12,
  },
});

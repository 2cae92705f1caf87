import { type PropsWithChildren, useEffect, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { FontAwesomeIconWrapper } from '@/ui/icons/FontAwesomeIconWrapper';
import { Text } from '@/ui/text/Text';
import { lightColors } from '@/ui/theme/lightColors';

const ANIMATION = { duration: 250 };
const SPACE_BELOW = 20;

type Props = PropsWithChildren<{
  title: string;
  /** Tells folds of one screen apart. */
  viewKey: string;
}>;

/** Folds its content away under a title. It is closed at first. */
export const CollapsibleView = ({ title, viewKey, children }: Props) => {
  const [isOpen, setOpen] = useState(false);
  const [contentHeight, setContentHeight] = useState(0);
  const height = useSharedValue(0);
  const turn = useSharedValue(0);

  useEffect(() => {
    height.set(withTiming(isOpen ? contentHeight + SPACE_BELOW : 0, ANIMATION));
    turn.set(withTiming(isOpen ? 180 : 0, ANIMATION));
  }, [isOpen, contentHeight, height, turn]);

  const box = useAnimatedStyle(() => ({ height: height.get() }));
  const chevron = useAnimatedStyle(() => ({ transform: [{ rotate: `${turn.get()}deg` }] }));

  return (
    <View>
      <Pressable
        role="button"
        aria-expanded={isOpen}
        testID={`collapsible-${viewKey}`}
        onPress={() => setOpen(!isOpen)}
        style={styles.header}
      >
        <Animated.View style={chevron}>
          <FontAwesomeIconWrapper icon="chevron-down" size={12} color={lightColors.textSecondary} />
        </Animated.View>
        <Text variant="smSecondary">{title}</Text>
      </Pressable>
      <Animated.View aria-hidden={!isOpen} style={[styles.box, box]}>
        <View
          style={styles.content}
          onLayout={({ nativeEvent }) => setContentHeight(nativeEvent.layout.height)}
        >
          {children}
        </View>
      </Animated.View>
    </View>
  );
};

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: 5, minHeight: 48 },
  box: { overflow: 'hidden' },
  // Outside of the flow it keeps its own height while the box closes.
  content: { position: 'absolute', top: 0, left: 0, right: 0 },
});

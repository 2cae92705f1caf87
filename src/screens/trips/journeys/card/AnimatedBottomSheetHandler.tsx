import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';

const TEXT_HEIGHT = 52;

/** The lower and the upper resting height: in points, or as "25%" of the screen's height. */
export type SnapPoints = readonly [initial: number | string, top: number | string];

interface Props {
  snapPoints: SnapPoints;
  /** How far the sheet's top edge is below the top of the screen. */
  animatedSharedPosition: SharedValue<number>;
  screenHeight: number;
  handlerText?: string;
}

/** The bar to drag a sheet by. The invitation below it folds away while the sheet rises. */
export const AnimatedBottomSheetHandler = ({
  snapPoints,
  animatedSharedPosition,
  screenHeight,
  handlerText,
}: Props) => {
  const min = toPoints(snapPoints[0], screenHeight);
  const max = toPoints(snapPoints[1], screenHeight);
  const text = useAnimatedStyle(() => {
    const height = screenHeight - animatedSharedPosition.get();
    const progress = max > min ? Math.min(1, Math.max(0, 1 - (height - min) / (max - min))) : 1;
    return {
      height: TEXT_HEIGHT * progress,
      borderBottomWidth: progress,
      borderBottomColor: progress === 0 ? colors.white : colors.gray30,
    };
  });

  return (
    <View>
      <View style={styles.bar} />
      {!!handlerText && (
        // A screen reader finds the sheet open.
        <Animated.View aria-hidden style={[styles.text, text]}>
          <Text s18 fontBold allowFontScaling={false} numberOfLines={1}>
            {handlerText}
          </Text>
        </Animated.View>
      )}
    </View>
  );
};

export const toPoints = (snapPoint: number | string, screenHeight: number): number =>
  typeof snapPoint === 'number' ? snapPoint : (parseFloat(snapPoint) / 100) * screenHeight;

const styles = StyleSheet.create({
  bar: {
    alignSelf: 'center',
    width: 48,
    height: 4,
    marginTop: 8,
    marginBottom: 8,
    borderRadius: 20,
    backgroundColor: colors.gray30,
  },
  text: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
});

import { Image, StyleSheet, TouchableOpacity } from 'react-native';
import { st } from '@/app/texts/st';
import { Images } from '@/ui/pictures/Images';
import { colors } from '@/ui/theme/colors';

interface Props {
  thumbsUp: boolean;
  selected: boolean;
  /** Pales the button unless it is selected. */
  disabledStyle?: boolean;
  onPress: (thumbsUp: boolean) => void;
}

const texts = st.screens.review;

/** One of the two ratings of a ride. */
export const ThumbButton = ({ thumbsUp, selected, disabledStyle = false, onPress }: Props) => {
  const isPale = disabledStyle && !selected;
  const [full, pale] = thumbsUp ? [colors.green50, colors.green30] : [colors.red50, colors.red30];

  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-label={thumbsUp ? texts.accessibilityThumbsUp() : texts.accessibilityThumbsDown()}
      aria-selected={selected}
      // Browsers tell the state of a button by this one.
      {...{ 'aria-pressed': selected }}
      onPress={() => onPress(thumbsUp)}
      style={[styles.plate, { backgroundColor: isPale ? pale : full }]}
    >
      <Image source={thumbsUp ? Images.thumbsUp : Images.thumbsDown} style={styles.thumb} />
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  plate: {
    flex: 1,
    minHeight: 64,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
  },
  thumb: { width: 32, height: 32 },
});

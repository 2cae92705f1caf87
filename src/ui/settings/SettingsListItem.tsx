/*
 * Lays out one row from left to right: picture, title image, texts, spinner and arrow. The row
 * keeps no state. Loading alone refuses its presses, while the spinner and the busy mark need
 * loading and selected together, so other rows of the list stay quiet while they wait. A press
 * hands the id back to the owner.
 */
import type { ReactNode } from 'react';
import {
  ActivityIndicator,
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  View,
} from 'react-native';
import { Images } from '@/ui/pictures/Images';
import { useLargestScale } from '@/ui/text/getLargestScale';
import { Text } from '@/ui/text/Text';
import { lightColors } from '@/ui/theme/lightColors';
import { SettingsRowFrame } from './SettingsRowFrame';

interface Props {
  id: string;
  title: string;
  /**
   * An empty string counts as none, so no blank second line is drawn.
   */
  subTitle?: string;
  /** Leaves a gap above the row, which starts a new block. */
  withHeader?: boolean;
  onPressItem: (id: string) => unknown;
  /** Refuses presses; the selected row shows a spinner. */
  loading?: boolean;
  /**
   * Shows nothing by itself; it only tells which row is busy while loading is set.
   */
  selected?: boolean;
  titleColor?: string;
  image?: ImageSourcePropType;
  imageStyle?: StyleProp<ImageStyle>;
  /** Wins over the image. */
  iconComponent?: ReactNode;
  titleImage?: ImageSourcePropType;
}

/** A row that leads somewhere. */
export const SettingsListItem = ({
  id,
  title,
  subTitle,
  withHeader,
  onPressItem,
  loading = false,
  selected = false,
  titleColor,
  image,
  imageStyle,
  iconComponent,
  titleImage,
}: Props) => {
  const hasPicture = !!(iconComponent || image);
  // Width the title can't use. With a picture it is 75 + 33 = 108, without one 75.
  const roomBeside = ROOM_FOR_ARROW + (hasPicture ? ROOM_FOR_PICTURE : 0);
  const largestScale = useLargestScale(title, 18, roomBeside);
  return (
    <SettingsRowFrame
      withHeader={withHeader}
      disabled={loading}
      isBusy={loading && selected}
      onPress={() => onPressItem(id)}
      style={styles.row}
    >
      {hasPicture && (
        <View style={styles.icon}>
          {iconComponent ?? (
            <Image source={image} style={[styles.image, imageStyle]} resizeMode="contain" />
          )}
        </View>
      )}
      {titleImage && <Image source={titleImage} style={styles.titleImage} resizeMode="contain" />}
      <View style={styles.texts}>
        <Text
          s18
          maxFontSizeMultiplier={largestScale}
          style={titleColor ? { color: titleColor } : undefined}
        >
          {title}
        </Text>
        {!!subTitle && <Text variant="smSecondary">{subTitle}</Text>}
      </View>
      {loading && selected && <ActivityIndicator color={lightColors.spinner} />}
      <Image aria-hidden source={Images.rightArrow} style={styles.arrow} />
    </SettingsRowFrame>
  );
};

// Each with the space around it.
const ROOM_FOR_ARROW = 75;
/**
 * The icon's least width of 17 and its left margin of 16. Change it together with the icon style,
 * or the title's scale is reckoned from the wrong width.
 */
const ROOM_FOR_PICTURE = 33;

/**
 * The row has a least height, not a fixed one, so large text can make it taller. The texts take
 * all the width left over, which keeps the arrow at the far edge.
 */
const styles = StyleSheet.create({
  row: { minHeight: 70, paddingVertical: 12 },
  icon: { minWidth: 17, alignItems: 'center', marginLeft: 16 },
  image: { width: 17, height: 17 },
  titleImage: { width: 15, height: 15, marginLeft: 16 },
  texts: { flex: 1, marginHorizontal: 16 },
  arrow: { marginHorizontal: 16 },
});

/*
 * Lays out one page: picture and texts scroll together, while the button stays below them. The
 * swiper keeps its pages mounted side by side, so a page learns from `isInSight` when it is its
 * turn and then moves the screen reader to its title.
 */
import { useEffect, useRef } from 'react';
import {
  Image,
  type ImageSourcePropType,
  ScrollView,
  StyleSheet,
  type Text as ToolkitText,
  View,
} from 'react-native';
import { st } from '@/app/texts/st';
import { textScale } from '@/device/textScale';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { readFrom } from '@/ui/navigation/useReadingStart';
import { Text } from '@/ui/text/Text';

interface Props {
  isInSight: boolean;
  pageTitle?: string;
  description?: string;
  imageSource?: ImageSourcePropType;
  imageAltText: string;
  /**
   * Left out or empty, it gives way to the text for going on to the next page.
   */
  buttonText?: string;
  onPress: () => void;
}

/** One page of the guide: a picture, what it shows, and the way on. */
export const PageContainer = ({
  isInSight,
  pageTitle = '',
  description = '',
  imageSource,
  imageAltText,
  buttonText,
  onPress,
}: Props) => {
  // On a page with large text, the picture takes only the room that is left.
  const minHeight = textScale.useTextScale() > 1 ? PICTURE_HEIGHT / 3 : PICTURE_HEIGHT;

  // Where reading starts when the page comes into sight.
  const title = useRef<ToolkitText>(null);
  // Starts with the first value of `isInSight`, so a page that is in sight from the beginning
  // doesn't pull the reader to its title. Only a change from false to true does.
  const wasInSight = useRef(isInSight);
  useEffect(() => {
    // The button that led here is hidden now. Without this a screen reader would lose its place.
    if (isInSight && !wasInSight.current) void readFrom(title);
    // Noted after the comparison, or the change would never be seen. Noting false as well lets the
    // title be read again when the rider comes back to the page.
    wasInSight.current = isInSight;
  }, [isInSight]);

  return (
    <View style={styles.page}>
      <ScrollView persistentScrollbar contentContainerStyle={styles.content}>
        <View style={[styles.frame, { minHeight }]}>
          <Image
            accessible
            role="img"
            aria-label={imageAltText}
            source={imageSource}
            resizeMode="center"
            style={styles.picture}
          />
        </View>
        <View style={styles.texts}>
          <Text
            ref={title}
            s21
            w600
            textCenter
            mb10
            color="textPrimary"
            accessibilityRole="header"
            style={styles.title}
          >
            {pageTitle}
          </Text>
          <Text textCenter color="textPrimary" style={styles.description}>
            {description}
          </Text>
        </View>
      </ScrollView>
      <View style={styles.button}>
        <PrimaryButton title={buttonText || st.screens.onBoarding.nextButton()} onPress={onPress} />
      </View>
    </View>
  );
};

/**
 * The frame's greatest height, and at normal text size its least as well, so it stays at 300. With
 * enlarged text the least is 300 / 3 = 100, and the frame grows from there into the space that the
 * texts leave.
 */
const PICTURE_HEIGHT = 300;

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { flexGrow: 1 },
  frame: {
    flexGrow: 1,
    flexBasis: 0,
    maxHeight: PICTURE_HEIGHT,
    marginTop: 20,
    marginHorizontal: 16,
    borderRadius: 8,
    overflow: 'hidden',
  },
  picture: { position: 'absolute', width: '100%', height: '100%' },
  texts: { marginTop: 30, marginHorizontal: 16 },
  title: { letterSpacing: 0.9 },
  description: { letterSpacing: 0.7 },
  button: { padding: 20 },
});

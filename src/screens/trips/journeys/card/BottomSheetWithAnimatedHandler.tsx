import { type PropsWithChildren, type ReactNode, useState } from 'react';
import { type NativeScrollEvent, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { cardShadow } from '@/ui/map-controls/cardShadow';
import { getButtonPadding } from '@/ui/map-controls/getButtonPadding';
import { BackButton } from '@/ui/navigation/BackButton';
import { AccessibleBottomSheetPosition } from '@/ui/sheet/AccessibleBottomSheetPosition';
import { AccessibleBottomSheetView } from '@/ui/sheet/AccessibleBottomSheetView';
import { BottomSheetScrollView } from '@/ui/sheet/BottomSheetScrollView';
import { colors } from '@/ui/theme/colors';
import {
  AnimatedBottomSheetHandler,
  type SnapPoints,
  toPoints,
} from './AnimatedBottomSheetHandler';

type Props = PropsWithChildren<{
  /** The lower one holds until the header is measured. */
  snapPoints: SnapPoints;
  /** Stays in sight, however low the sheet is and however far its content is scrolled. */
  header?: ReactNode;
  /** Stands below the sheet. */
  footer?: ReactNode;
  handlerText?: string;
  /** Once it is set, the sheet opens by itself. Riders may still pull it down. */
  isCalledFor?: boolean;
  /** How far down the content the rider should read on. */
  readingTop?: number;
  /** 0: as low as the sheet rests, 1: open. */
  onChangePosition?: (position: number) => void;
  handleBackPress: () => void;
}>;

/** The handle's heights, with and without its text. */
const HANDLE_HEIGHT = { withText: 80, bare: 30 };

export const BottomSheetWithAnimatedHandler = ({
  snapPoints: [givenInitial, top],
  header,
  footer,
  handlerText,
  isCalledFor = false,
  readingTop,
  onChangePosition,
  handleBackPress,
  children,
}: Props) => {
  const { bottom } = useSafeAreaInsets();
  const [screenHeight, setScreenHeight] = useState(useWindowDimensions().height);
  const [headerHeight, setHeaderHeight] = useState(0);
  const [isHeaderShadowed, setHeaderShadowed] = useState(false);
  const [isFooterShadowed, setFooterShadowed] = useState(true);

  const handleHeight = handlerText ? HANDLE_HEIGHT.withText : HANDLE_HEIGHT.bare;
  const initial = headerHeight
    ? Math.min(headerHeight + handleHeight + (footer ? 0 : bottom), toPoints(top, screenHeight) - 1)
    : givenInitial;
  const snapPoints: SnapPoints = [initial, top];

  const followScroll = ({ contentOffset, contentSize, layoutMeasurement }: NativeScrollEvent) => {
    setHeaderShadowed(contentOffset.y > 0);
    setFooterShadowed(contentSize.height - layoutMeasurement.height > contentOffset.y + 1);
  };

  return (
    <View pointerEvents="box-none" style={styles.screen}>
      <View
        pointerEvents="box-none"
        style={styles.screen}
        onLayout={({ nativeEvent }) => setScreenHeight(nativeEvent.layout.height)}
      >
        <AccessibleBottomSheetView
          snapPoints={[...snapPoints]}
          index={
            isCalledFor ? AccessibleBottomSheetPosition.Top : AccessibleBottomSheetPosition.Initial
          }
          enableContentPanningGesture
          enableOverDrag
          topOfSheetContent={<BackButton onPress={handleBackPress} />}
          onChangePosition={onChangePosition}
          header={
            !!header && (
              <View
                onLayout={({ nativeEvent }) => setHeaderHeight(nativeEvent.layout.height)}
                style={[styles.header, isHeaderShadowed && styles.headerShadow]}
              >
                {header}
              </View>
            )
          }
          getHeader={(position) => (
            <AnimatedBottomSheetHandler
              snapPoints={snapPoints}
              animatedSharedPosition={position}
              screenHeight={screenHeight}
              handlerText={handlerText}
            />
          )}
        >
          <BottomSheetScrollView
            startsOverWhenLow
            readingTop={readingTop}
            onScroll={({ nativeEvent }: { nativeEvent: NativeScrollEvent }) =>
              followScroll(nativeEvent)
            }
            contentContainerStyle={{ paddingBottom: footer ? 0 : bottom }}
          >
            {children}
          </BottomSheetScrollView>
        </AccessibleBottomSheetView>
      </View>
      {!!footer && (
        <View
          style={[
            styles.footer,
            { paddingBottom: getButtonPadding({ bottom }) },
            isFooterShadowed && styles.footerShadow,
          ]}
        >
          {footer}
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1 },
  header: {
    zIndex: 1,
    borderBottomWidth: 1,
    borderBottomColor: colors.borderGray,
    backgroundColor: colors.white,
  },
  headerShadow: cardShadow('below'),
  footer: {
    paddingTop: 16,
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderTopColor: colors.borderGray,
    backgroundColor: colors.white,
  },
  footerShadow: { ...cardShadow('above'), elevation: 8 },
});

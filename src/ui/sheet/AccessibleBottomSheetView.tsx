import BottomSheet, {
  type BottomSheetBackdropProps,
  type BottomSheetBackgroundProps,
  type BottomSheetHandleProps,
} from '@gorhom/bottom-sheet';
import {
  type ComponentProps,
  createContext,
  type ReactNode,
  type Ref,
  useContext,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { type FocusEvent, StyleSheet, View } from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { keyboardInSheet } from '@/device/keyboardInSheet';
import { screenReader } from '@/device/screenReader';
import { colors } from '@/ui/theme/colors';
import { AccessibleBottomSheetPosition } from './AccessibleBottomSheetPosition';
import { SheetPosition } from './SheetPosition';
import { useSheetGestures } from './useSheetGestures';

const CLOSED = -1;

type SheetProps = ComponentProps<typeof BottomSheet>;
export type AccessibleBottomSheetRef = Pick<
  BottomSheet,
  'snapToIndex' | 'snapToPosition' | 'expand' | 'collapse' | 'close' | 'forceClose'
>;

interface Props extends Omit<
  SheetProps,
  'onChange' | 'animatedIndex' | 'animatedPosition' | 'handleComponent'
> {
  ref?: Ref<AccessibleBottomSheetRef>;
  /** Gets each new snap point, -1 when the sheet is closed. */
  onChangePosition?: (position: number) => void;
  /** Builds what takes the place of the drag handle. The first value is where the sheet's top edge is. */
  getHeader?: (animatedPosition: SharedValue<number>, position: number) => ReactNode;
  /** Stands below the drag handle. Riders pull the sheet by it too, however far its content is scrolled. */
  header?: ReactNode;
  /** Rides on the sheet's top edge. */
  topOfSheetContent?: ReactNode;
}

/** A panel that is dragged between its snap points, and lies fully open for a screen reader. */
export const AccessibleBottomSheetView = ({
  ref,
  onChangePosition,
  getHeader,
  header,
  topOfSheetContent,
  backdropComponent,
  children,
  ...sheetProps
}: Props) => {
  const sheet = useRef<BottomSheet>(null);
  const [position, setPosition] = useState(
    sheetProps.index ?? AccessibleBottomSheetPosition.Initial,
  );
  const isClosed = position === CLOSED;
  // Where it rests once it is laid out. Before that its content can't be scrolled, as in a low sheet.
  const [restingPosition, setRestingPosition] = useState<number>(
    AccessibleBottomSheetPosition.Initial,
  );

  const report = (newPosition: number) => {
    setPosition(newPosition);
    setRestingPosition(newPosition);
    onChangePosition?.(newPosition);
  };

  // What is told to open before it is laid out stays low, and says nothing of it.
  const openness = useSharedValue(CLOSED);
  useAnimatedReaction(
    () => openness.get(),
    (value, previous) => {
      if (previous !== null && value !== previous && Number.isInteger(value)) {
        scheduleOnRN(setPosition, value);
        scheduleOnRN(setRestingPosition, value);
      }
    },
  );

  useImperativeHandle(
    ref,
    () => ({
      snapToIndex: (...args) => sheet.current?.snapToIndex(...args),
      snapToPosition: (...args) => sheet.current?.snapToPosition(...args),
      expand: (...args) => sheet.current?.expand(...args),
      collapse: (...args) => sheet.current?.collapse(...args),
      close: (...args) => sheet.current?.close(...args),
      forceClose: (...args) => sheet.current?.forceClose(...args),
    }),
    [],
  );

  // A closed sheet is left alone: it would come back each time the rider closes it.
  useEffect(() => {
    if (isClosed) return;

    let isStillThere = true;
    void screenReader.isEnabled().then((isEnabled) => {
      if (!isEnabled || !isStillThere) return;
      setPosition(AccessibleBottomSheetPosition.Top);
      sheet.current?.expand();
    });
    return () => {
      isStillThere = false;
    };
  }, [position, isClosed]);

  useEffect(() => {
    if (isClosed) return;
    return screenReader.subscribe((isEnabled) =>
      isEnabled ? sheet.current?.expand() : sheet.current?.collapse(),
    );
  }, [isClosed]);

  // What has the focus may lie below the window.
  const riseForKeyboard = (event: FocusEvent) => {
    const isLow = position === AccessibleBottomSheetPosition.Initial;
    if (isLow && keyboardInSheet.isByKey(event)) sheet.current?.expand();
  };

  return (
    <Surroundings.Provider value={{ backdropComponent, topOfSheetContent }}>
      <Handle.Provider
        value={(topEdge) => (
          <>
            {getHeader ? getHeader(topEdge, position) : <DragBar />}
            {header}
          </>
        )}
      >
        <View
          aria-hidden={isClosed}
          pointerEvents="box-none"
          style={StyleSheet.absoluteFill}
          onFocus={riseForKeyboard}
        >
          <BottomSheet
            ref={sheet}
            accessible={false}
            accessibilityRole={null}
            accessibilityLabel={null}
            backgroundComponent={Background}
            animateOnMount={false}
            // It would add a snap point of its own to the given ones.
            enableDynamicSizing={!sheetProps.snapPoints}
            gestureEventsHandlersHook={useSheetGestures}
            {...sheetProps}
            style={[keyboardInSheet.sheetStyle, sheetProps.style]}
            containerStyle={keyboardInSheet.frameStyle}
            animatedIndex={openness}
            onChange={report}
            backdropComponent={GivenSurroundings}
            handleComponent={GivenHandle}
          >
            <SheetPosition.Provider value={restingPosition}>{children}</SheetPosition.Provider>
          </BottomSheet>
        </View>
      </Handle.Provider>
    </Surroundings.Provider>
  );
};
AccessibleBottomSheetView.displayName = 'AccessibleBottomSheetView';

// The sheet takes components for these. Ones that stay the same keep them mounted, and a screen
// reader's focus in them, while their content changes.
const Handle = createContext<(topEdge: SharedValue<number>) => ReactNode>(() => null);
const GivenHandle = ({ animatedPosition }: BottomSheetHandleProps) =>
  useContext(Handle)(animatedPosition);

const Surroundings = createContext<Pick<Props, 'backdropComponent' | 'topOfSheetContent'>>({});
const GivenSurroundings = (props: BottomSheetBackdropProps) => {
  const { backdropComponent: Backdrop, topOfSheetContent } = useContext(Surroundings);
  return (
    <>
      {Backdrop && <Backdrop {...props} />}
      {topOfSheetContent && (
        <TopOfSheet topEdge={props.animatedPosition}>{topOfSheetContent}</TopOfSheet>
      )}
    </>
  );
};

// The sheet's own background tells screen readers in English that it can be adjusted.
const Background = ({ style }: BottomSheetBackgroundProps) => (
  <View pointerEvents="none" style={[styles.background, style]} />
);

const DragBar = () => (
  <View style={styles.handle}>
    <View style={styles.bar} />
  </View>
);

const TopOfSheet = ({
  topEdge,
  children,
}: {
  topEdge: SharedValue<number>;
  children: ReactNode;
}) => {
  const [height, setHeight] = useState(0);
  const follow = useAnimatedStyle(() => ({ transform: [{ translateY: topEdge.get() }] }));

  return (
    <Animated.View
      pointerEvents="box-none"
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      style={[styles.top, { top: -height, opacity: height < 1 ? 0 : 1 }, follow]}
    >
      {children}
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  background: {
    borderTopLeftRadius: 15,
    borderTopRightRadius: 15,
    backgroundColor: colors.white,
  },
  handle: { width: '100%', alignItems: 'center', padding: 10 },
  bar: { width: 50, height: 4, borderRadius: 4, backgroundColor: colors.black, opacity: 0.75 },
  top: { position: 'absolute', width: '100%', zIndex: 999 },
});

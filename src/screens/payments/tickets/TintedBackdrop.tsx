import { BottomSheetBackdrop, type BottomSheetBackdropProps } from '@gorhom/bottom-sheet';
import { useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** Tints the whole window behind an open sheet, with header and status bar. Touches pass through. */
export const TintedBackdrop = (props: BottomSheetBackdropProps) => {
  const { height } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();

  return (
    <BottomSheetBackdrop
      {...props}
      accessible={false}
      appearsOnIndex={0}
      disappearsOnIndex={-1}
      enableTouchThrough
      pressBehavior="none"
      // The sheet lies in a screen that begins below the header and ends above the phone's own bar.
      style={[props.style, { top: -height, bottom: -bottom }]}
    />
  );
};

import { useIsFocused } from '@react-navigation/native';
import {
  type ComponentProps,
  type PropsWithChildren,
  type Ref,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { useWindowDimensions } from 'react-native';
import { backButton } from '@/device/backButton';
import {
  type AccessibleBottomSheetRef,
  AccessibleBottomSheetView,
} from '@/ui/sheet/AccessibleBottomSheetView';
import { BottomSheetScrollView } from '@/ui/sheet/BottomSheetScrollView';
import { TintedBackdrop } from './TintedBackdrop';

export interface TicketSheetRef {
  open: () => void;
  close: () => void;
}

type Props = PropsWithChildren<{
  ref: Ref<TicketSheetRef>;
  /** The share of the screen's height that the sheet takes; without it, what the content needs. */
  height?: number;
  /** The share that it takes at least, when the content decides. */
  minHeight?: number;
  /** Keeps the sheet open while it works. */
  isBusy?: boolean;
  onClosed: () => void;
  getHeader?: ComponentProps<typeof AccessibleBottomSheetView>['getHeader'];
}>;

const CLOSED = -1;
const HANDLE_HEIGHT = 24;

/** A sheet over its screen, which the rider closes by pulling it down or with the back button. */
export const TicketSheet = ({
  ref,
  height,
  minHeight = 0,
  isBusy = false,
  onClosed,
  getHeader,
  children,
}: Props) => {
  const sheet = useRef<AccessibleBottomSheetRef>(null);
  const [isOpen, setIsOpen] = useState(false);
  const window = useWindowDimensions();

  useImperativeHandle(
    ref,
    () => ({
      open: () => sheet.current?.snapToIndex(0),
      close: () => sheet.current?.close(),
    }),
    [],
  );

  const isCurrent = useIsFocused();
  useEffect(() => {
    if (!isOpen || !isCurrent) return;
    return backButton.subscribe(() => {
      if (!isBusy) sheet.current?.close();
      return true;
    });
  }, [isOpen, isCurrent, isBusy]);

  return (
    <AccessibleBottomSheetView
      ref={sheet}
      index={CLOSED}
      snapPoints={height ? [height * window.height] : undefined}
      enablePanDownToClose={!isBusy}
      enableContentPanningGesture={!isBusy}
      enableHandlePanningGesture={!isBusy}
      backdropComponent={TintedBackdrop}
      getHeader={getHeader}
      onChangePosition={(position) => {
        setIsOpen(position !== CLOSED);
        if (position === CLOSED) onClosed();
      }}
    >
      <BottomSheetScrollView
        contentContainerStyle={{ minHeight: minHeight * window.height - HANDLE_HEIGHT }}
      >
        {children}
      </BottomSheetScrollView>
    </AccessibleBottomSheetView>
  );
};

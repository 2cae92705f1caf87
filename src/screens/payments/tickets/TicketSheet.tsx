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
import { type GestureResponderEvent, type HostInstance, useWindowDimensions } from 'react-native';
import { backButton } from '@/device/backButton';
import { readFrom } from '@/ui/navigation/useReadingStart';
import {
  type AccessibleBottomSheetRef,
  AccessibleBottomSheetView,
} from '@/ui/sheet/AccessibleBottomSheetView';
import { BottomSheetScrollView } from '@/ui/sheet/BottomSheetScrollView';
import { useEffectEvent } from '@/ui/state/useEffectEvent';
import { TintedBackdrop } from './TintedBackdrop';

export interface TicketSheetRef {
  /** By a press on what a screen reader goes back to once the sheet has closed. */
  open: (press?: GestureResponderEvent) => void;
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
  onClosed?: () => void;
  getHeader?: ComponentProps<typeof AccessibleBottomSheetView>['getHeader'];
}>;

const CLOSED = -1;
const HANDLE_HEIGHT = 24;
/** Longer than it slides. */
const CLOSES_WITHIN_MS = 500;

/**
 * A sheet over its screen, which the rider closes by pulling it down or with the back button. It
 * exists only while it is open: a sheet that is told to open or close while its screen is laid out,
 * as when the rider comes back to it, may do neither.
 */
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
  const opener = useRef<HostInstance>(null);
  const isCurrent = useIsFocused();
  const [phase, setPhase] = useState<'closed' | 'open' | 'closing'>('closed');
  const [openingCount, setOpeningCount] = useState(0);
  const window = useWindowDimensions();

  const open = (press?: GestureResponderEvent) => {
    opener.current = press?.currentTarget ?? null;
    if (phase === 'open') return;
    setPhase('open');
    setOpeningCount(openingCount + 1);
  };
  const close = () => {
    if (phase !== 'open') return;
    setPhase('closing');
    sheet.current?.close();
  };
  const finish = () => {
    setPhase('closed');
    onClosed?.();
    if (isCurrent) void readFrom(opener);
  };
  useImperativeHandle(ref, () => ({ open, close }));

  const finishAnyway = useEffectEvent(finish);
  useEffect(() => {
    if (phase !== 'closing') return;
    const timer = setTimeout(() => finishAnyway(), CLOSES_WITHIN_MS);
    return () => clearTimeout(timer);
  }, [phase]);

  const leave = useEffectEvent(() => {
    if (!isBusy) close();
    return true;
  });
  useEffect(() => {
    if (phase === 'closed' || !isCurrent) return;
    return backButton.subscribe(() => leave());
  }, [phase, isCurrent]);

  if (phase === 'closed') return null;
  return (
    <AccessibleBottomSheetView
      key={openingCount}
      ref={sheet}
      animateOnMount
      snapPoints={height ? [height * window.height] : undefined}
      enablePanDownToClose={!isBusy}
      enableContentPanningGesture={!isBusy}
      enableHandlePanningGesture={!isBusy}
      backdropComponent={TintedBackdrop}
      getHeader={getHeader}
      onChangePosition={(position) => {
        if (position === CLOSED) finish();
      }}
    >
      <BottomSheetScrollView
        // Its buttons slide past the finger, and a second tap on "Ride Later" would activate the ticket.
        pointerEvents={phase === 'closing' ? 'none' : undefined}
        contentContainerStyle={{ minHeight: minHeight * window.height - HANDLE_HEIGHT }}
      >
        {children}
      </BottomSheetScrollView>
    </AccessibleBottomSheetView>
  );
};

import { BottomSheetScrollView as ScrollView } from '@gorhom/bottom-sheet';
import { type ComponentProps, type ComponentRef, useContext, useEffect, useRef } from 'react';
import { useEffectEvent } from '@/ui/state/useEffectEvent';
import { AccessibleBottomSheetPosition } from './AccessibleBottomSheetPosition';
import { SheetPosition } from './SheetPosition';

type Props = ComponentProps<typeof ScrollView> & {
  /** A low sheet can't be scrolled: what it tells at a glance must stand there again. */
  startsOverWhenLow?: boolean;
  /** Where the rider should read on: whenever the sheet opens, it is scrolled to there. */
  readingTop?: number;
};

/** The scrolling body of a sheet, which shares its gestures. */
export const BottomSheetScrollView = ({
  startsOverWhenLow = false,
  readingTop,
  ...props
}: Props) => {
  const view = useRef<ComponentRef<typeof ScrollView>>(null);
  const isLow = useContext(SheetPosition) === AccessibleBottomSheetPosition.Initial;

  useEffect(() => {
    if (startsOverWhenLow && isLow) view.current?.scrollTo({ y: 0, animated: false });
  }, [startsOverWhenLow, isLow]);

  const isCalledFor = readingTop !== undefined;
  const readOn = useEffectEvent(() => view.current?.scrollTo({ y: readingTop }));
  useEffect(() => {
    if (isCalledFor && !isLow) readOn();
  }, [isCalledFor, isLow]);

  return <ScrollView {...props} ref={view} />;
};

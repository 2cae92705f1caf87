import { type ComponentProps, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LegMode } from '@/domain/enumerations/LegMode';
import type { Journey, JourneyLeg } from '@/domain/records/Journey';
import { BackButton } from '@/ui/navigation/BackButton';
import { JourneyCardContent } from '../legs/JourneyCardContent';
import { BottomSheetWithAnimatedHandler } from './BottomSheetWithAnimatedHandler';
import { JourneyWalkingRoute, WALKING_CARD_HEIGHT } from './JourneyWalkingRoute';

type SheetProps = ComponentProps<typeof BottomSheetWithAnimatedHandler>;
type Props = Omit<SheetProps, 'snapPoints' | 'isCalledFor' | 'readingTop'> & {
  journey: Journey;
  /** Where the rider has got to: the sheet opens there by itself. */
  nextLeg?: JourneyLeg;
};

/** A journey on a sheet over the map. A walk alone needs none of it. */
export const JourneyCard = ({ journey, nextLeg, children, ...sheetProps }: Props) => {
  const [legTops, setLegTops] = useState<Record<number, number>>({});
  const [first, ...others] = journey.legs;
  if (first?.mode === LegMode.Walk && others.length === 0) {
    return (
      <>
        <View pointerEvents="box-none" style={styles.back}>
          <BackButton onPress={sheetProps.handleBackPress} />
        </View>
        <JourneyWalkingRoute walkingLeg={first} />
      </>
    );
  }
  return (
    <BottomSheetWithAnimatedHandler
      snapPoints={SNAP_POINTS}
      isCalledFor={!!nextLeg}
      readingTop={nextLeg && legTops[journey.legs.indexOf(nextLeg)]}
      {...sheetProps}
    >
      <JourneyCardContent
        journey={journey}
        onLegLayout={(at, top) => setLegTops((tops) => ({ ...tops, [at]: top }))}
      />
      {children}
    </BottomSheetWithAnimatedHandler>
  );
};

const SNAP_POINTS = ['25%', '85%'] as const;

const styles = StyleSheet.create({
  back: { position: 'absolute', bottom: WALKING_CARD_HEIGHT },
});

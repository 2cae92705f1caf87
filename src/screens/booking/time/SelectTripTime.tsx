import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { st } from '@/app/texts/st';
import { formatTimeAccordingToOrg } from '@/app/time/organizationTime';
import { textScale } from '@/device/textScale';
import type { DateTime } from '@/domain/time/DateTime';
import { Animations } from '@/ui/animations/Animations';
import { LottieAnimation } from '@/ui/animations/LottieAnimation';
import { ButtonWrapper } from '@/ui/buttons/ButtonWrapper';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { SegmentControl } from '@/ui/buttons/SegmentControl';
import { FieldError } from '@/ui/fields/FieldError';
import { FontAwesomeIconWrapper } from '@/ui/icons/FontAwesomeIconWrapper';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';
import { NoServiceView } from './NoServiceView';
import { SelectTripDateField } from './SelectTripDateField';
import { TripType } from './TripType';

const texts = st.screens.selectTripTime;

interface Props {
  segments: { key: TripType; label: string }[];
  /** When missing or not offered: the first, or for a given time the first that takes one. */
  selectedSegment?: TripType;
  /** The time to begin with. Without one the earliest time shows and moves on with the clock. */
  forcedTs?: number;
  minDate: DateTime;
  subtitle?: string;
  /** What speaks against a time; the empty text when nothing does. */
  getDateError: (ts: number) => string;
  isBusy?: boolean;
  onConfirm: (ts: number, segment: TripType) => void;
}

export const SelectTripTime = ({
  segments,
  selectedSegment,
  forcedTs,
  minDate,
  subtitle,
  getDateError,
  isBusy,
  onConfirm,
}: Props) => {
  const [chosenTs, setChosenTs] = useState(forcedTs);
  const [chosenSegment, setChosenSegment] = useState(selectedSegment);
  const [direction, setDirection] = useState<1 | -1>();
  // The drawing would push the choices out of sight.
  const areTextsLarge = textScale.useTextScale() > 1.2;

  const scheduled = segments.find(({ key }) => key !== TripType.LeaveNow);
  const segment =
    segments.find(({ key }) => key === chosenSegment) ??
    // Whoever reads tomorrow's time on the button must not leave now.
    (chosenTs ? scheduled : undefined) ??
    segments[0];
  if (!segment) return <NoServiceView />;

  const isLeavingNow = segment.key === TripType.LeaveNow;
  // Whoever leaves now asks for no time.
  const ts = (isLeavingNow ? undefined : chosenTs) ?? minDate.unix();
  const error = isLeavingNow ? '' : getDateError(ts);

  const selectSegment = (key: TripType) => {
    const isArriving = key === TripType.ArriveBy;
    if (isArriving !== (segment.key === TripType.ArriveBy)) setDirection(isArriving ? 1 : -1);
    if (key === TripType.LeaveNow) setChosenTs(undefined);
    setChosenSegment(key);
  };

  const handlePick = (date: DateTime) => {
    if (isLeavingNow && scheduled) selectSegment(scheduled.key);
    setChosenTs(date.unix());
  };

  return (
    <View style={styles.screen}>
      <ScrollView contentContainerStyle={styles.content}>
        <Text variant="title" accessibilityRole="header">
          {texts.title()}
        </Text>
        {!!subtitle && (
          <View style={styles.subtitle}>
            <FontAwesomeIconWrapper icon="clock" color={colors.gray70} scaleWithFont />
            <Text variant="secondary" flexShrink1>
              {subtitle}
            </Text>
          </View>
        )}
        {!areTextsLarge && (
          <LottieAnimation
            source={Animations.timeBus}
            autoPlay={false}
            loop={false}
            direction={direction}
          />
        )}
        <SegmentControl
          segments={segments}
          currentIndex={segments.indexOf(segment)}
          onChange={(index) => selectSegment(segments[index]?.key ?? segment.key)}
        />
        {scheduled && <SelectTripDateField ts={ts} minDate={minDate} onChange={handlePick} />}
        <FieldError error={error} touched />
      </ScrollView>
      <ButtonWrapper>
        <PrimaryButton
          title={texts.buttonTitle()}
          subtitle={formatTimeAccordingToOrg({
            value: ts,
            showDate: true,
            dateFormat: 'ddd, MMM D',
          })}
          disabled={!!error}
          loading={isBusy}
          onPress={() => onConfirm(ts, segment.key)}
        />
      </ButtonWrapper>
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  content: { padding: 16, paddingTop: 0, gap: 12 },
  subtitle: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});

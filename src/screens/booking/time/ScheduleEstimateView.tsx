import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { EstimateScheduleOptions } from '@/app/booking/EstimateScheduleOptions';
import { st } from '@/app/texts/st';
import type { DateTime } from '@/domain/time/DateTime';
import { ButtonWrapper } from '@/ui/buttons/ButtonWrapper';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { FieldError } from '@/ui/fields/FieldError';
import { RadioButtonGroup } from '@/ui/pickers/RadioButtonGroup';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';
import { DateField } from './DateField';
import type { EstimateOption } from './getEstimateOptions';
import { NoServiceView } from './NoServiceView';

const texts = st.components.scheduleEstimate;
const { Now, Leave } = EstimateScheduleOptions;

interface Props {
  /** The time to begin with. Without one the earliest time shows and moves on with the clock. */
  initialTs?: number;
  initialOption: EstimateScheduleOptions;
  options: EstimateOption[];
  minDate: DateTime;
  /** What speaks against a time; the empty text when nothing does. */
  getDateError: (ts: number) => string;
  isBusy?: boolean;
  onConfirm: (ts: number, option: EstimateScheduleOptions) => void;
}

export const ScheduleEstimateView = ({
  initialTs,
  initialOption,
  options,
  minDate,
  getDateError,
  isBusy,
  onConfirm,
}: Props) => {
  const [chosenTs, setChosenTs] = useState(initialTs);
  const [option, setOption] = useState(initialOption);
  if (options.length === 0) return <NoServiceView />;

  const isOffered = options.some(({ key }) => key === option);
  const ts = chosenTs ?? minDate.unix();
  // Whoever leaves now asks for no time.
  const error = option === Now ? '' : getDateError(ts);

  const handleOption = (chosen: EstimateScheduleOptions) => {
    if (option === Now) setChosenTs(undefined);
    setOption(chosen);
  };

  const handlePick = (date: DateTime) => {
    setChosenTs(date.unix());
    if (option === Now) setOption(Leave);
  };

  return (
    <View style={styles.screen}>
      <ScrollView>
        <Text
          variant="header"
          accessibilityHint={texts.header.accessibilityHint()}
          style={styles.question}
        >
          {texts.subtitle()}
        </Text>
        <RadioButtonGroup options={options} selected={option} onHandleSelected={handleOption} />
        <View style={styles.date}>
          <DateField ts={ts} minDate={minDate} onChange={handlePick} />
          <FieldError error={error} touched />
        </View>
      </ScrollView>
      <ButtonWrapper>
        <PrimaryButton
          title={texts.buttonTitle()}
          disabled={!isOffered || !!error}
          loading={isBusy}
          onPress={() => onConfirm(ts, option)}
          testID="scheduleEstimateConfirm"
        />
      </ButtonWrapper>
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  question: { padding: 16 },
  date: { padding: 16 },
});

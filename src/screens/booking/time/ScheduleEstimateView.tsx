import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { EstimateScheduleOptions } from '@/app/booking/EstimateScheduleOptions';
import { st } from '@/app/texts/st';
import type { DateTime } from '@/domain/time/DateTime';
import { Time } from '@/domain/time/Time';
import { ButtonWrapper } from '@/ui/buttons/ButtonWrapper';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { RadioButtonGroup } from '@/ui/pickers/RadioButtonGroup';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';
import { DateField } from './DateField';
import type { EstimateOption } from './getEstimateOptions';

const texts = st.components.scheduleEstimate;
const { Now, Leave } = EstimateScheduleOptions;

interface Props {
  initialTs: number;
  initialOption: EstimateScheduleOptions;
  options: EstimateOption[];
  isBusy?: boolean;
  onConfirm: (ts: number, option: EstimateScheduleOptions) => void;
}

export const ScheduleEstimateView = ({
  initialTs,
  initialOption,
  options,
  isBusy,
  onConfirm,
}: Props) => {
  const [ts, setTs] = useState(initialTs);
  const [option, setOption] = useState(initialOption);
  const isOffered = options.some(({ key }) => key === option);

  const handleOption = (chosen: EstimateScheduleOptions) => {
    if (option === Now) setTs(Time.getNowTs());
    setOption(chosen);
  };

  const handlePick = (date: DateTime) => {
    setTs(date.unix());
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
          <DateField ts={ts} onChange={handlePick} />
        </View>
      </ScrollView>
      <ButtonWrapper>
        <PrimaryButton
          title={texts.buttonTitle()}
          disabled={!isOffered}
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

import { ScrollView, StyleSheet, View } from 'react-native';
import { st } from '@/app/texts/st';
import { inZone } from '@/domain/time/inZone';
import { ButtonWrapper } from '@/ui/buttons/ButtonWrapper';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { RadioButtonGroup } from '@/ui/pickers/RadioButtonGroup';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';

const texts = st.components.scheduleEstimate.dst.fallBack;
const TIME = 'hh:mm A';

interface Props {
  /** The one before the clocks are set back, and the one after. */
  moments: readonly number[];
  timezone?: string;
  chosenTs: number;
  onChange: (ts: number) => void;
  onConfirm: () => void;
}

export const DstFallBackChoiceView = ({
  moments,
  timezone,
  chosenTs,
  onChange,
  onConfirm,
}: Props) => {
  const options = moments.map((ts, at) => {
    const moment = inZone(ts, timezone);
    const label = at === 0 ? texts.beforeTimeSetBack() : texts.afterTimeSetBack();
    const times = `${moment.format(TIME)}/${moment.clone().utc().format(TIME)} UTC`;
    return { key: String(ts), label: `${label} (${times})` };
  });

  return (
    <View style={styles.screen}>
      <ScrollView>
        <Text style={styles.question}>{texts.subtitle()}</Text>
        <RadioButtonGroup
          options={options}
          selected={String(chosenTs)}
          onHandleSelected={(key) => onChange(Number(key))}
        />
      </ScrollView>
      <ButtonWrapper>
        <PrimaryButton title={texts.title()} onPress={onConfirm} testID="dstFallbackConfirm" />
      </ButtonWrapper>
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  question: { padding: 16 },
});

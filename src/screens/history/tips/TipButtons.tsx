import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { st } from '@/app/texts/st';
import { CurrencyHelper } from '@/domain/currency/CurrencyHelper';
import type { Fare } from '@/domain/records/Fare';
import type { TipPolicy } from '@/domain/records/TipPolicy';
import { TextButton } from '@/ui/buttons/TextButton';
import { lightColors } from '@/ui/theme/lightColors';
import { getSuggestions } from './getSuggestions';
import { OptionButton } from './OptionButton';
import { TipButtonKey } from './TipButtonKey';

const texts = st.screens.tip;

interface Props {
  /** Null while it loads. */
  tipPolicy: TipPolicy | null;
  fare: Fare;
  selectedButton: TipButtonKey;
  onSelect: (key: TipButtonKey, tipAmount: number) => void;
  handleNavigateCustomTip: () => void;
}

export const TipButtons = ({
  tipPolicy,
  fare,
  selectedButton,
  onSelect,
  handleNavigateCustomTip,
}: Props) => {
  if (!tipPolicy) return <ActivityIndicator color={lightColors.loadingPrimary} />;

  return (
    <View style={styles.choice}>
      <View
        role="radiogroup"
        aria-label={texts.showYourAppreciation()}
        testID="tipOptionsWrapper"
        style={styles.row}
      >
        {getSuggestions(fare, tipPolicy).map(
          ({ key, tipAmount, percentage }) =>
            tipAmount !== null && (
              <OptionButton
                key={key}
                title={CurrencyHelper.format(tipAmount, fare.currency)}
                subtitle={percentage ? `${percentage}%` : undefined}
                selected={key === selectedButton}
                onPress={() => onSelect(key, tipAmount)}
              />
            ),
        )}
        <OptionButton
          title={texts.noTip()}
          selected={selectedButton === TipButtonKey.NoTip}
          onPress={() => onSelect(TipButtonKey.NoTip, 0)}
        />
      </View>
      <TextButton
        text={texts.customAmount()}
        textVariant="interactive"
        textStyle={styles.link}
        onPress={handleNavigateCustomTip}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  choice: { alignSelf: 'stretch', alignItems: 'center', gap: 8 },
  link: { textAlign: 'center' },
  // The gaps between the segments show as their dividers.
  row: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: 1,
    borderRadius: 8,
    overflow: 'hidden',
  },
});

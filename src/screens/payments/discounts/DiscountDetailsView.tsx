import { ScrollView, StyleSheet, View } from 'react-native';
import { st } from '@/app/texts/st';
import { CurrencyHelper } from '@/domain/currency/CurrencyHelper';
import type { FareRedemption } from '@/domain/records/Fare';
import type { FareTarget } from '@/domain/rules/FareSemantics';
import { Divider } from '@/ui/lists/Divider';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';
import { DiscountNameRenderer } from './DiscountNameRenderer';

const texts = st.screens.discountDetails;

export const DiscountDetailsView = ({ fare, fareRedemptions }: FareTarget) => (
  <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
    <Text pb16>{texts.discountApplied()}</Text>
    <Row name={texts.fullFare()} amount={CurrencyHelper.format(fare.cost, fare.currency)} />
    {[...fareRedemptions].sort(byTypeThenAmount).map(({ type, amount, currency }, at) => (
      <Row
        key={at}
        name={DiscountNameRenderer.getDiscountName(type)}
        amount={`-${CurrencyHelper.format(amount, currency)}`}
      />
    ))}
    <Divider space={8} />
    <Row isStrong name={texts.total()} amount={CurrencyHelper.format(fare.total, fare.currency)} />
  </ScrollView>
);

interface RowProps {
  name: string;
  amount: string;
  isStrong?: boolean;
}

const Row = ({ name, amount, isStrong = false }: RowProps) => (
  <View accessible style={styles.row}>
    <Text flex1 w600={isStrong}>
      {name}
    </Text>
    <Text w600={isStrong}>{amount}</Text>
  </View>
);

/** Kinds stay together, the largest amount of each first. */
function byTypeThenAmount(a: FareRedemption, b: FareRedemption): number {
  if (a.type !== b.type) return a.type < b.type ? -1 : 1;
  return b.amount - a.amount;
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  content: { padding: 16 },
  row: { flexDirection: 'row', gap: 16, paddingVertical: 8 },
});

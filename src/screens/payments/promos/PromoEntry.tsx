import { StyleSheet, View } from 'react-native';
import { st } from '@/app/texts/st';
import { formatTimeAccordingToOrg } from '@/app/time/organizationTime';
import { CurrencyHelper } from '@/domain/currency/CurrencyHelper';
import type { PromoAllocation } from '@/domain/records/PromoAllocation';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';
import { PromoHeading } from './PromoHeading';

const texts = st.screens.listPromoScreen;

/** What is left of one promotion. */
export const PromoEntry = ({ promotion }: { promotion: PromoAllocation }) => (
  <View accessible style={styles.card}>
    <PromoHeading promoDescription={promotion.promoDescription} />
    {getLines(promotion).map((line) => (
      <Text key={line} variant="smSecondary">
        {line}
      </Text>
    ))}
  </View>
);

function getLines({
  maxAmount,
  amountRedeemed,
  currency,
  limitRides,
  usesRedeemed,
  expiryTs,
}: PromoAllocation): string[] {
  const ridesLeft = limitRides ? limitRides - usesRedeemed : 0;
  const amount = CurrencyHelper.format(maxAmount - amountRedeemed, currency);
  const expiry = formatTimeAccordingToOrg({ value: expiryTs, showDate: true, dateFormat: 'll' });
  return [
    texts.amountRemaining({ amount }),
    ...(ridesLeft ? [texts.ridesRemaining({ count: ridesLeft })] : []),
    texts.expiryDate({ expiry }),
  ];
}

const styles = StyleSheet.create({
  card: {
    gap: 8,
    padding: 16,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.borderColor,
    backgroundColor: colors.white,
  },
});
